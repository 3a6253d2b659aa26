/*
 * Chooses which of the filter's outputs Filter.Run writes back.
 */
namespace Convoy.Desktop;

enum Pass { Low, High, Band }
