/*
 * Lists the kinds of step, with Wait as the default value.
 */
namespace Convoy.Desktop;

enum StepKind { Wait, Tap, Drag, Player, Open, Command, Save }
