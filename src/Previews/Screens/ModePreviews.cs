/*
 * Opens the line-up picker for k_zombie directly, preparing no data.
 */
namespace Convoy.Previews;

public static class ModePreviews
{
    [Preview]
    public static void LineUpPicker() => XPickZhenRongUi.Open(XPickZhenRongUi.k_zombie, 0, "", null);
}
