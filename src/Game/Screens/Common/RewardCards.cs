namespace Convoy.Game;

/// <summary>Lays out a reward string as cards and currency rows, and reveals the cards one by one on game time.</summary>
public static class RewardCards
{
    /// <summary>Seconds from one card to the next.</summary>
    public const float k_interval = .1f;

    /// <summary>Sums money and diamonds into a row each; every other entry becomes a hidden card for <see cref="TurnUp"/>.</summary>
    public static List<JiesuanAwardItemUi> Fill(string rews, Node cardTemplate, Node cardParent, Node rowTemplate, Node rowParent)
    {
        List<JiesuanAwardItemUi> cards = [];
        long money = 0, diamonds = 0;
        foreach (var award in XUIManager.ShowAwards(rews))
        {
            if (award.reward_type == XStaticTypeS.k_t_money) money += RewardLook.Count(award);
            else if (award.reward_type == XStaticTypeS.k_t_diamond) diamonds += RewardLook.Count(award);
            else
            {
                var card = Cells.Add<JiesuanAwardItemUi>(cardTemplate, cardParent);
                card.Show(award);
                card.Node.Active = false;
                cards.Add(card);
            }
        }
        ZiChanItemUi.Add(rowTemplate, rowParent, XStaticTypeS.k_t_money, money);
        ZiChanItemUi.Add(rowTemplate, rowParent, XStaticTypeS.k_t_diamond, diamonds);
        return cards;
    }

    /// <summary>Shows hidden cards in turn.</summary>
    /// <param name="done">Runs with the last card; at once when there are no cards.</param>
    public static void TurnUp(Component owner, IReadOnlyList<JiesuanAwardItemUi> cards, Action done, string? sound = XGameConsts.k_award_quan) =>
        InTurn(owner, cards, card => card.Node.Active = true, sound, done);

    /// <summary>Lights dimmed cards in turn, then shows their counts and names in turn.</summary>
    /// <param name="done">Runs with the last name; at once when there are no cards.</param>
    public static void LightUp(Component owner, IReadOnlyList<JiesuanAwardItemUi> cards, Action done) =>
        InTurn(owner, cards, card => card.icon_light.Node.Active = true, XGameConsts.k_award_quan,
            () => InTurn(owner, cards, card => card.award_info.Active = true, XGameConsts.k_award_yan, done));

    static void InTurn(Component owner, IReadOnlyList<JiesuanAwardItemUi> cards, Action<JiesuanAwardItemUi> show, string? sound, Action done)
    {
        if (cards.Count == 0) done();
        else owner.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            for (int i = 0; i < cards.Count; i++)
            {
                if (i > 0) yield return Wait.Seconds(k_interval);
                show(cards[i]);
                if (sound is not null) XSound.Play(sound);
            }
            done();
        }
    }
}
