using System.Numerics;

namespace Convoy.Game;

// The item stock, and the use of an item: idle, selected by a click, dragged over the field, and idle again on release.
public abstract partial class XFightBaseUi
{
    const float k_drag_speed = .5f, k_cancel_idle_scale = .7f, k_drop_seconds = .5f;

    readonly List<XItemUi> xitems = [];
    XItemGame itemGame;
    XItemUi? cur_item_ui;
    SItemTable? cur_sItem;

    /// <summary>The pointer is over the cancel button; it was there at some moment of this frame.</summary>
    bool isEnter_Cancel, isEnter_Cancel_Last;

    /// <summary>Counts by item id.</summary>
    public OrderedMap<string, int> item_ids { get; private set; } = [];

    /// <summary>The item buttons, oldest first.</summary>
    public IReadOnlyList<XItemUi> ItemButtons => xitems;

    /// <summary>An item is selected.</summary>
    public bool isItem => cur_sItem is not null;

    public bool isItemDrag { get; private set; }

    /// <summary>Items that cannot act in this mode. The player is never given one.</summary>
    public virtual string[] BannedItems => [];

    /// <summary>The stock with which the battle begins.</summary>
    protected virtual OrderedMap<string, int> StartItems() => [];

    /// <summary>The object over which a won item appears. With null the item goes straight into the stock.</summary>
    protected virtual Node? ItemSource => Battle.baseBuild.Alive()?.Node;

    void InitItem(OrderedMap<string, int> items)
    {
        foreach (var (id, count) in items) ActionAddItem(id, count);
    }

    public void ActionAddItem(string id, int n)
    {
        item_ids[id] = item_ids.Get(id, 0) + n;
        CreateItem(id, n);
    }

    /// <summary>Adds one of the items that the player has unlocked.</summary>
    public void ActionAddOneItemRandom(bool needAnim)
    {
        string[] unlocked = Array.FindAll(XStaticIdS.k_all_item_s,
            id => XDataMgr.instance.GetItem(id) is { isUnlocked: > 0 } && !BannedItems.Contains(id));
        if (unlocked.Length == 0) return;
        string id = unlocked[XShaiZi.Range(0, unlocked.Length)];
        if (needAnim && ItemSource.Alive() is { } source) XDropAwardUi.Open(id, source, () => ActionAddItem(id, 1), null, k_drop_seconds);
        else ActionAddItem(id, 1);
    }

    /// <summary>Where a flying icon of this item lands.</summary>
    public Node GetItemTrans(string id) => FindItem(id) is { } button ? button.Node : ui.item_trans;

    /// <summary>A hook for cheat keys; there are none.</summary>
    public void TestInputAddItem() { }

    XItemUi? FindItem(string id) => xitems.Find(button => button.id == id);

    void CreateItem(string id, int n)
    {
        if (FindItem(id) is { } existing)
        {
            existing.AddNum(n);
            return;
        }
        if (XStaticMgr.instance.GetSitemTable(id) is not { } item) return;
        var cell = XStaticIdS.k_zaiju_item_ids.Contains(id) ? Cells.Add(ui.zaiju_item, ui.zaiju_trans) : Cells.Add(ui.item_pre, ui.item_trans);
        cell.Name = $"item_{id}";
        var button = cell.Add<XItemUi>();
        xitems.Add(button);
        button.Begin(item, n, () =>
        {
            UseItemIng(button, item);
            DragItem();
        }, () => UseItemIng(button, item));
    }

    /// <summary>Selects an item, unless the section is decided: the first drag of the camera in the next one would fire it.</summary>
    public void UseItemIng(XItemUi button, SItemTable item)
    {
        if (Battle.isOverOrIng) return;
        if (isItem && cur_sItem != item) itemGame.CloseItem();          // else the other item's marker would stay, and be fired
        (cur_item_ui, cur_sItem) = (button, item);
        isEnter_Cancel = isItemDrag = false;
        ShowCancelBox(true);
        itemGame.CreateItemQuadA(item);
    }

    /// <summary>Starts the drag of the selected item once the pointer is held down on the field.</summary>
    public void DragItem()
    {
        if (!isItem || isItemDrag || !XTouch.GetMouseButton(false)) return;
        isItemDrag = true;
        isEnter_Cancel = isEnter_Cancel_Last = false;
        SetSpeed(k_drag_speed);
    }

    void CheckItemDarg()
    {
        if (!isItem) return;
        DragItem();
        ShowCancelScale(isEnter_Cancel);
        if (!isItemDrag) return;

        isEnter_Cancel_Last |= isEnter_Cancel;
        itemGame.ShowItem(!isEnter_Cancel_Last);
        itemGame.SetInputDragPos();
        if (XTouch.GetMouseButtonUp())
        {
            if (itemGame.isCanAtk && !isEnter_Cancel_Last) UseItem();
            CancelUseItem();
        }
        else if (!Pointer.Held) CancelUseItem();        // a pop-up swallowed the release; the next one must not fire the item
        isEnter_Cancel_Last &= isEnter_Cancel;
    }

    void ShowCancelScale(bool hovered)
    {
        var scale = new Vector3(hovered ? 1 : k_cancel_idle_scale);
        if (ui.cancel_img.Node.LocalScale != scale) ui.cancel_img.Node.LocalScale = scale;
    }

    /// <summary>Fires the selected item at its marker. It is also spent when an anti-aircraft gun shoots it down.</summary>
    public void UseItem()
    {
        var button = cur_item_ui;
        if (button == null || cur_sItem is not { } item || !itemGame.IsUseItem()) return;
        if (item.can_die == 1 && itemGame.SetInputUpPos()) itemGame.SetItemDie();
        else if (!itemGame.CreateItemQuadB()) return;

        if (button.CuItemNum <= 1) xitems.Remove(button);
        button.UseItem();
        if (--item_ids[item.id] <= 0) item_ids.Remove(item.id);
        XGameTask.on_use_item(item.id);
    }

    public void CancelUseItem()
    {
        (cur_item_ui, cur_sItem, isItemDrag) = (null, null, false);
        ShowCancelBox(false);
        itemGame.CloseItem();
        if (!Battle.isOverOrIng) SetSpeed(1);
    }

    /// <summary>A tap on an air drop also counts as a drag; the pick that it opens keeps the game stopped.</summary>
    static void SetSpeed(float speed)
    {
        if (XRouGeUi.self == null) XUpdate.GameSpeed(speed);
    }

    void ShowCancelBox(bool show)
    {
        ui.cancel_box.Active = show;
        ui.other_box.Active = !show;
    }
}
