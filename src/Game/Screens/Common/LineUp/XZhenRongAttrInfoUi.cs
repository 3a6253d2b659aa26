using System.Numerics;

namespace Convoy.Game;

/// <summary>The description, attributes and resistances of one of the player's troops or vehicles.</summary>
public sealed class XZhenRongAttrInfoUi : Component
{
    const int k_rows = 10;

    ZhenRongAttrInfoUi? ui;
    AttrRows attrs;
    ResistanceRows bingkangxingS;

    /// <summary>Puts a lower corner of the pop-up on the middle of a card, so that it opens towards the middle of the screen.</summary>
    public static void Place(Node popup, Node card, Node leftArrow, Node rightArrow)
    {
        var cardRect = card.Need<UiRect>();
        var middle = Vector2.Transform(cardRect.Box.Middle, cardRect.ToScreen);
        bool isRight = middle.X >= (int)Screen.Width / 2;
        leftArrow.Active = !isRight;
        rightArrow.Active = isRight;
        var rect = popup.Need<UiRect>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(isRight ? 1 : 0, 0);
        popup.Position = new Vector3(middle, 0);
    }

    /// <summary>Stays empty for a troop or a vehicle of which the player has no record.</summary>
    public void ShowInfo(bool isbing, string sid)
    {
        if (ui == null)
        {
            ui = Node.Need<ZhenRongAttrInfoUi>();
            attrs = new(ui.attr_item, ui.attr_trans, k_rows);
            bingkangxingS = new(ui.kangxing_item, ui.kangxing_trans);
            XTouch.OnClick(ui.btn, OnClickBack);
        }
        var (desc, lines) = Describe(isbing, sid);
        ui.item_desc.Content = desc is null ? "" : XLanguage.GetText(desc);
        attrs.Show(sid, lines);
        bingkangxingS.Show(desc is null ? "" : sid);
    }

    public void OnClickBack() => ui!.attr_go.Active = false;

    static (string? desc, List<AttrLine> lines) Describe(bool isbing, string sid)
    {
        if (isbing && XDataMgr.instance.GetBing(sid) is { } troop)
            return (XStaticMgr.instance.GetSbingzhongTable(sid)?.desc, AttrTexts.Troop(sid, troop.lv));
        if (!isbing && XDataMgr.instance.GetZaiju(sid) is { } vehicle)
            return (XStaticMgr.instance.GetZaiJuTable(sid)?.desc, AttrTexts.Vehicle(sid, vehicle.lv));
        return (null, []);
    }
}
