namespace Convoy.Previews;

public static class ArmyPreviews
{
    [Preview]
    public static void LineUp()
    {
        Hand.Tap("buzhen_btn");
        Hand.Wait(.5f);
    }

    [Preview]
    public static void LineUpDrawer()
    {
        LineUp();
        Hand.Tap("slot_0");
    }

    [Preview]
    public static void LineUpTroopInfo()
    {
        LineUpDrawer();
        Hand.Press(UiLocator.PressPoint("troop_101"));
        Hand.Wait(.6f);
        Hand.Release();
    }

    [Preview]
    public static void LineUpVehicles()
    {
        LineUp();
        Hand.Tap("zaiju_item_go");
    }
}
