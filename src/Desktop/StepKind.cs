namespace Convoy.Desktop;

enum StepKind { Wait, Tap, Drag, Player, Open, Save }
