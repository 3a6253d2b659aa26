using System.Numerics;

namespace Convoy.Game;

/// <summary>Shows gained battle energy over a unit.</summary>
public sealed class XDropTiliUi : DropNumber
{
    const float moveDt = .8f, k_fade_seconds = .3f, k_glyph_spacing = 10;

    public static void Open(int num, Node target)
    {
        var number = XDropUiContainer.Add<XDropTiliUi>(XGameConsts.k_droptili_ui);
        (number.cur_num, number.origin) = (num, target.Position);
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
}
