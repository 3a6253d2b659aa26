/*
 * Names the pointer steps that handlers accept or refuse through Handles.
 */
namespace Convoy.Engine;

public enum PointerEventKind { Enter, Exit, Down, Up, Click, BeginDrag, Drag, Drop, EndDrag }
