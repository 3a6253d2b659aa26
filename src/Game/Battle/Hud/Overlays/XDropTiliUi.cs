using System.Numerics;

namespace Convoy.Game;

/// <summary>Shows gained battle energy over a unit.</summary>
public sealed class XDropTiliUi : DropNumber
{
    const float moveDt = .8f, k_fade_seconds = .3f, k_glyph_spacing = 10;

    /// <summary>In canvas units. A nearer number would cover this one at some point of its way up.</summary>
    const float k_room_x = 110, k_room_y = 90;

    /// <summary>Units that fall close together share one number: their sum, which takes the place of the number before.</summary>
    public static void Open(int num, Node target)
    {
        var last = Near(target.Position);
        var number = XDropUiContainer.Add<XDropTiliUi>(XGameConsts.k_droptili_ui);
        (number.cur_num, number.origin) = (num, target.Position);
        if (last == null) return;
        (number.cur_num, number.origin) = (last.cur_num + num, last.origin);
        last.Node.DestroyNow();
    }

    protected override void Start()
    {
        var ui = Node.Need<DropTiliUi>();
        ui.bmpTxt.offset = k_glyph_spacing;
        ui.bmpTxt.text = $"i{Math.Abs(cur_num)}";             // "i" is the glyph of the energy sign
        var numTrans = ui.bmpTxt_trans;
        numTrans.Position = XTools.Get3DToUIPos(numTrans.Need<UiRect>(), origin) + new Vector3(0, (int)Screen.Width / 10, 0);
        Tween.InTurn(Rise(numTrans, 0, moveDt), Tween.Alpha(ui.canvasGroup, 0, k_fade_seconds)).OnDone(Node.Destroy);
    }

    static XDropTiliUi? Near(Vector3 place)
    {
        var point = XTools.Get3DToUIPos(place);
        foreach (var popUp in XDropUiContainer.container.Children)
        {
            var number = popUp.Get<XDropTiliUi>();
            if (number == null) continue;
            var gap = Vector2.Abs(point - XTools.Get3DToUIPos(number.origin));
            if (gap.X < k_room_x && gap.Y < k_room_y) return number;
        }
        return null;
    }
}
