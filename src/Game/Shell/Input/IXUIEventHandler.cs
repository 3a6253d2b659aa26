/*
 * Implemented by objects registered with XUIMsg, which passes them the event's type and arguments.
 */
namespace Convoy.Game.XUIFW;

public interface IXUIEventHandler
{
    void OnEvent(int type, object[] data);
}
