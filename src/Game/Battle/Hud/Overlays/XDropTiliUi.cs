using System.Numerics;

namespace Convoy.Game;

/// <summary>Shows gained battle energy over a unit.</summary>
public sealed class XDropTiliUi : DropNumber
{
    const float moveDt = .8f, k_fade_seconds = .3f, k_glyph_spacing = 10;

    /// <summary>In canvas units. A nearer number would cover this one at some point of its way up.</summary>
    const float k_room_x = 110, k_room_y = 90;

    DropTiliUi ui;

    /// <summary>Units that fall close together share one number, which shows their sum.</summary>
    public static void Open(int num, Node target)
    {
        var number = Near(target.Position);
        if (number == null)
        {
            number = XDropUiContainer.Add<XDropTiliUi>(XGameConsts.k_droptili_ui);
            number.origin = target.Position;
        }
        number.cur_num += num;
        number.ui.bmpTxt.text = $"i{Math.Abs(number.cur_num)}";     // "i" is the glyph of the energy sign
    }

    protected override void Awake()
    {
        ui = Node.Need<DropTiliUi>();
        ui.bmpTxt.offset = k_glyph_spacing;
    }

    protected override void Start()
    {
        var numTrans = ui.bmpTxt_trans;
        numTrans.Position = XTools.Get3DToUIPos(numTrans.Need<UiRect>(), origin) + new Vector3(0, (int)Screen.Width / 10, 0);
        Tween.InTurn(Rise(numTrans, 0, moveDt), Tween.Alpha(ui.canvasGroup, 0, k_fade_seconds)).OnDone(Node.Destroy);
    }

    /// <summary>A number that is still rising near that place.</summary>
    static XDropTiliUi? Near(Vector3 place)
    {
        var point = XTools.Get3DToUIPos(place);
        foreach (var popUp in XDropUiContainer.container.Children)
        {
            var number = popUp.Get<XDropTiliUi>();
            if (number == null || number.ui.canvasGroup.Alpha < 1) continue;
            var gap = Vector2.Abs(point - XTools.Get3DToUIPos(number.origin));
            if (gap.X < k_room_x && gap.Y < k_room_y) return number;
        }
        return null;
    }
}
