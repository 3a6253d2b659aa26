/*
 * Open clones the pop-up and stores number, position and kind; Start reads them later, shows the
 * one matching part and lets it rise, after which the node is destroyed.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>Shows lost or regained hit points over a unit.</summary>
public sealed class XDropBloodUi : DropNumber
{
    /// <summary>The kinds of number.</summary>
    public const int player = 0, enemy = 1, add_life = 2;

    const float posY = 60, moveDt = .5f;
    const int k_max_drift = 50;

    int id;

    public static void Open(int num, Node target, int id)
    {
        var number = XDropUiContainer.Add<XDropBloodUi>(XGameConsts.k_dropblood_ui);
        (number.cur_num, number.origin, number.id) = (num, target.Position, id);
    }

    protected override void Start()
    {
        var ui = Node.Need<DropBloodUi>();
        ui.characterTrans.Active = id == player;
        ui.enemyTrans.Active = id == enemy;
        ui.addTrans.Active = id == add_life;
        if (id is < player or > add_life)
        {
            Node.Destroy();
            return;
        }

        var (numTrans, glyphs) = id switch
        {
            player => (ui.characterTrans, ui.characterbmpTxt),
            enemy => (ui.enemyTrans, ui.enemybmpTxt),
            _ => (ui.addTrans, ui.addbmpTxt),
        };
        // The sign follows the kind alone: for an enemy, 30 and -30 both read "-30".
        glyphs.GetOrAdd<XBmpNum>().text = $"{(id == add_life ? '+' : '-')}{Math.Abs(cur_num)}";
        // Serves as both start offset and drift: 20 starts 20 right and 60 up, and ends 40 right
        // and 100 up.
        float random_PosX = Device.Random.Next(-k_max_drift, k_max_drift);
        numTrans.LocalPosition = new Vector3(XTools.Get3DToUIPos(origin) + new Vector2(random_PosX, posY), 0);
        Rise(numTrans, random_PosX, moveDt).OnDone(Node.Destroy);
    }
}
