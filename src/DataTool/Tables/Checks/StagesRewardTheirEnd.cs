namespace Convoy.DataTool;

/// <summary>
/// A stage's own reward is paid after every defeat too: anything but money would be worth losing for. Its last section must bring
/// something on a card, because a victory without one shows the panel of a defeat.
/// </summary>
sealed class StagesRewardTheirEnd : IDataCheck
{
    static readonly string[] cards =
        [XStaticTypeS.k_t_weaponpiece, XStaticTypeS.k_t_arms_piece, XStaticTypeS.k_t_arms, XStaticTypeS.k_t_equip_daibi, XStaticTypeS.k_t_equip];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var stage in tables.Rows<SStageTable>())
        {
            if (Types(stage.reward).Any(type => type != XStaticTypeS.k_t_money)) report(stage, "a stage may only give money, its sections the rest");
            if (tables.Find<SSectionTable>($"{stage.id}_{stage.section_num}") is { } last && !Types(last.reward).Any(cards.Contains))
                report(last, "the last section of a stage must give fragments, blueprints or equipment");
        }
    }

    static IEnumerable<string> Types(string reward) => reward.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(entry => entry.Split(',')[0]);
}
