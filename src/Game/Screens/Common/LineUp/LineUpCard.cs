using System.Numerics;

namespace Convoy.Game;

/// <summary>A troop card in any line-up: a slot, or a card to pick from. Showing the same troop again costs nothing.</summary>
public sealed class LineUpCard : Component
{
    const float k_fly_seconds = .2f;

    LastShown<(string id, int lv, bool isGrey)> shown;
    Tween? flight;
    Vector3 home;

    public ZhenRongBingZhongUi ui { get; private set; }

    /// <summary>Writes the level.</summary>
    public Func<int, string> LevelText { get; set; } = ArmyTexts.ShortLevel;

    /// <summary>Colour tag of the energy cost; empty for the colour of the template.</summary>
    public string EnergyColour { get; set; } = "";

    /// <summary>Appends an empty slot. A tap plays the click sound.</summary>
    public static LineUpCard AddSlot(Node template, Node parent, Action onTap)
    {
        var card = Add(template, parent, isSlot: true);
        XTouch.OnClick(card.ui.btn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_small_clcik);
            onTap();
        });
        return card;
    }

    /// <summary>Appends a card that can be tapped and held.</summary>
    public static LineUpCard AddPick(Node template, Node parent, Action<LineUpCard>? onTap, Action<LineUpCard>? onHold)
    {
        var card = Add(template, parent, isSlot: false);
        card.Node.Add<XZhenRongBingZhongUi>().Begin(() => onTap?.Invoke(card), () => onHold?.Invoke(card));
        return card;
    }

    /// <param name="isGrey">For a troop that is taken already.</param>
    public void Show(string id, int lv, bool isGrey = false)
    {
        ui.id = id;
        if (!shown.Changed((id, lv, isGrey)) || XStaticMgr.instance.GetSbingzhongTable(id) is not { } troop) return;
        XUIManager.ShowIcon(ui.icon, troop.big_icon);
        QualityFrames.Show(ui.frame, isGrey ? 0 : troop.quality);
        ui.name_text.Content = XLanguage.GetText(troop.name);
        ui.lv_text.Content = LevelText(lv);
        string colour = isGrey ? XGameColors.k_zhenrong_shangzhen : EnergyColour;
        ui.tili_text.Content = colour == "" ? $"{troop.tili}" : ArmyTexts.Coloured(colour, $"{troop.tili}");
        UIGray.Set(ui.icon.Node, isGrey);
        UIGray.Set(ui.tili_go, isGrey);
    }

    /// <summary>Shows a slot's troop, or empties the slot for null.</summary>
    /// <param name="flyFrom">The card from which a new troop flies in; without one it just appears.</param>
    public void ShowInSlot(XBing? troop, Node? flyFrom)
    {
        bool arrives = troop is not null && !ui.bingzhong_go.Active;
        ui.bingzhong_go.Active = troop is not null;
        if (troop is null) Land();
        else Show(troop.sid, troop.lv);
        if (arrives && flyFrom != null) FlyIn(flyFrom);
    }

    static LineUpCard Add(Node template, Node parent, bool isSlot)
    {
        var ui = Cells.Add<ZhenRongBingZhongUi>(template, parent);
        ui.btn.Node.Active = ui.shangzhen_bg.Active = ui.null_go.Active = isSlot;
        ui.xIPoint.Node.Active = ui.pick_bg.Active = ui.bingzhong_go.Active = !isSlot;
        var card = ui.Node.Add<LineUpCard>();
        card.ui = ui;
        return card;
    }

    /// <summary>During the flight the image is drawn over the whole screen, by a canvas that otherwise has no order of its own.</summary>
    void FlyIn(Node from)
    {
        var picture = ui.bingzhong_go;
        var canvas = picture.Need<Canvas>();
        canvas.Order = Node.Root.Need<Canvas>().Order + 1;
        canvas.OwnOrder = true;
        home = picture.LocalPosition;
        var start = from.Need<UiRect>();
        picture.Position = new Vector3(Vector2.Transform(start.Box.Middle, start.ToScreen), 0);
        flight = Tween.MoveLocal(picture, home, k_fly_seconds).OnRealTime().OnDone(Land);
    }

    void Land()
    {
        if (flight is null) return;
        flight.Kill();
        flight = null;
        ui.bingzhong_go.LocalPosition = home;
        ui.bingzhong_go.Need<Canvas>().OwnOrder = false;
    }
}
