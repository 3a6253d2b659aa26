namespace Convoy.Game;

/// <summary>A gift pack. The store sells those of <see cref="SPurchasesAndroidTable"/>.</summary>
public class SPurchasesTable : ITableLoad
{
    [Width(64)] public string id = "";          // product id
    [Width(32)] public string type = "";        // compared with XStaticTypeS.k_shop_popup_gift_type
    [Width(32)] public string award_type = "";  // list of the store that shows it
    public float price;                         // shown after a $
    public float sale;                          // second price shown with it
    public float chaozhi;                       // percentage shown on it
    public int limit_num;                       // how often it can be taken
    public int limit_hide;
    public int limit_time;                      // how long a timed offer lasts
    public int order;                           // sort order in its list
    public int max_num;                         // count shown on it
    [Width(128)] public string reward = "";     // reward string
    [Width(256)] public string reward2 = "";    // reward string shown in the pop-up
}
