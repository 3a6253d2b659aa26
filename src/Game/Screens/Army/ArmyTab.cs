namespace Convoy.Game;

/// <summary>A tab of the army screen: a list of cards, and the page that a card opens.</summary>
public abstract class ArmyTab : Component
{
    /// <summary>Attribute rows on a page.</summary>
    protected const int k_attr_rows = 12;

    Node list, page, lvupEffect, description;

    protected static XDataMgr Data => XDataMgr.instance;
    protected static XStaticMgr Tables => XStaticMgr.instance;

    public void ShowState(bool islist, bool isinfo)
    {
        list.Active = islist;
        page.Active = isinfo;
        lvupEffect.Active = description.Active = false;
    }

    /// <summary>Runs the action when the toggle is turned on.</summary>
    public static void OnSelected(Toggle toggle, Action action) => XTouch.onValueChanged(toggle, on =>
    {
        if (on) action();
    });

    /// <summary>Names the objects that all tabs have, and shows the list.</summary>
    /// <param name="description">A panel of the page that any press closes.</param>
    protected void Connect(Node list, Node page, Node lvupEffect, Node description)
    {
        (this.list, this.page, this.lvupEffect, this.description) = (list, page, lvupEffect, description);
        ShowState(true, false);
    }

    protected override void Update()
    {
        if (Pointer.Pressed) description.Active = false;
        if (list.Active) UpdateList();
        else if (page.Active) UpdatePage();
    }

    protected virtual void UpdateList() { }
    protected abstract void UpdatePage();

    protected void OnClickBack() => ShowState(true, false);

    protected void OnClickDesc()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        description.Active = true;
    }
}
