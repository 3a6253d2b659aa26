namespace Convoy.Game;

/// <summary>A reward without a level. The screens use <see cref="Reward"/> and <see cref="AwardData"/> instead.</summary>
public sealed class Award
{
    public string type = "", sid = "";
    public int num;

    /// <summary>Sums the entries of equal type and id, at the position of the first.</summary>
    public static List<Award> DupAward(IEnumerable<string> entries) =>
    [
        .. Reward.Merge(entries.Select(Reward.Parse).OfType<Reward>().Select(reward => reward with { Level = "" }))
            .Select(reward => new Award { type = reward.Type, sid = reward.Id, num = (int)Math.Min(reward.Count, int.MaxValue) }),
    ];

    /// <param name="isCommon">Troop fragments get the general picture and name instead of their troop's.</param>
    public static XShowAward ShowComAward(string type, string sid, int num, bool isCommon)
    {
        if (type == XStaticTypeS.k_t_arms_piece && !isCommon && XStaticMgr.instance.GetSbingzhongTable(sid) is { } troop) type = troop.name;
        string picture = type == XStaticTypeS.k_t_exp ? XLanguage.GetImage("k_award_" + type) : XGameConsts.k_big_award + type;
        return new XShowAward { name = XLanguage.GetText(type), num = num, spStr = picture };
    }

    public static XShowAward ShowAwardS(Award award) => ShowComAward(award.type, award.sid, award.num, isCommon: false);
}
