namespace Convoy.Game;

/// <summary>One reward of the next level. A long press shows its name, until the next press anywhere.</summary>
public sealed class XMainPlayerInfoItemUi : Component
{
    MainPlayerInfoItemUi ui;

    /// <param name="num">The count as it is to be shown; may be empty.</param>
    public void Begin(string type, string num, string id, string lv)
    {
        var award = XUIManager.ShowAward(new Reward(type, id, lv, 1).ToString());
        ui.num_text.Content = num == "" ? "" : "x" + num;
        ui.desc_text.Content = RewardLook.Name(award);
        ui.xIPoint.Panel = RewardLook.Frame(award);
        XUIManager.ShowIcon(ui.icon, RewardLook.Portrait(award));
    }

    public void CloseDesc() => ui.desc_go.Active = false;

    protected override void Awake()
    {
        ui = Node.Need<MainPlayerInfoItemUi>();
        DescBubble.HideOnPress(ui.xIPoint.Node, ui.desc_go).Press_cb = () => ui.desc_go.Active = true;
    }
}
