/*
 * Fills one reward icon of a task row with picture, frame, count and description bubble;
 * XTaskItemUi makes one for each entry of the task's reward.
 */
namespace Convoy.Game;

/// <summary>One reward of a task. A tap explains it.</summary>
public sealed class XTaskItemAwardUi : Component
{
    public void Init(AwardData award)
    {
        var ui = Node.Need<TaskItemAwardUi>();
        string path = IconPath(award);
        ui.icon.Sprite = path == "" ? null : Resources.Sprite(path);
        ui.btn.Panel = RewardLook.Frame(award);
        ui.num_text.Content = RewardLook.CountText(award);
        ui.descName.Content = award.reward_name;
        ui.descText.Content = award.reward_desc;
        ui.descText.Node.Active = award.reward_desc != "";
        DescBubble.ShowOnTap(ui.btn.Node, ui.descGo);
    }

    /// <summary>
    /// Three types have a picture rule of their own; the rest use reward_sp. An empty path leaves
    /// the icon without a sprite.
    /// </summary>
    static string IconPath(AwardData award) => award.reward_type switch
    {
        XStaticTypeS.k_t_vehicles => XGameConsts.k_big_award + award.reward_type,
        XStaticTypeS.k_t_arms => RewardLook.Portrait(award),
        XStaticTypeS.k_t_exp => RewardLook.ExpIcon,
        _ => award.reward_sp,
    };
}
