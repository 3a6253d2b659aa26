namespace Convoy.Game;

// Presenting rewards to the player.
public static partial class XUIManager
{
    /// <summary>
    /// Shows granted rewards: fragments and the like in the award pop-up, a troop in its reveal, currencies by letting them
    /// fly into the resource bar.
    /// </summary>
    /// <param name="otherCb">False before another screen opens, true when it has closed.</param>
    /// <param name="flyCb">True when a currency takes off, false when it arrives.</param>
    /// <param name="flyStartGo">Where the currencies take off.</param>
    public static void OpenAward(string rews, Action<bool>? otherCb, Action<bool>? flyCb, Node? flyStartGo)
    {
        var flying = new List<string>();
        foreach (var award in ShowAwards(rews))
        {
            switch (award.reward_type)
            {
                case XStaticTypeS.k_t_money or XStaticTypeS.k_t_diamond or XStaticTypeS.k_t_danyao or XStaticTypeS.k_t_qiyou or XStaticTypeS.k_t_exp:
                    flying.Add(award.reward_type);
                    break;
                case XStaticTypeS.k_t_arms_piece or XStaticTypeS.k_t_weaponpiece or XStaticTypeS.k_t_equip_daibi
                    or XStaticTypeS.k_t_equip or XStaticTypeS.k_t_zaiju_suipian
                    or XStaticTypeS.k_t_talent or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_talent3
                    or XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4:
                    otherCb?.Invoke(false);
                    XGetAwardUi.Open(rews, () =>
                    {
                        otherCb?.Invoke(true);
                        var popUp = XGetAwardUi.self;
                        Fly(flying, popUp == null || popUp.UI == null ? flyStartGo : popUp.UI!.back_btn.Node, flyCb);
                    });
                    return;
                case XStaticTypeS.k_t_arms:
                    otherCb?.Invoke(false);
                    XBingZhongHeChengUi.Open(award.reward_id, () => otherCb?.Invoke(true));
                    return;
            }
        }
        Fly(flying, flyStartGo, flyCb);
    }

    /// <summary>The counter that a currency flies to: in the store's bar while that is open, otherwise in the lobby's.</summary>
    public static Node? FlyEndObj(string type)
    {
        var bar = XStoreUi.instance != null ? XStoreUi.instance.XPropertyUi
            : XMainStartUi.instance != null ? XMainStartUi.instance.xpropertyUi : null;
        return bar == null ? null : bar.GetAirUIObj(type);
    }

    static void Fly(List<string> flying, Node? start, Action<bool>? flyCb)
    {
        var game = XMainGame.instance;
        foreach (string type in flying)
        {
            var end = FlyEndObj(type);
            if (end == null || start == null) continue;
            flyCb?.Invoke(true);
            game.fly_award = true;
            game.flyawardTypeS.Add(type);
            FlyAward.FlyUIToUI(type, start, end, cbOver: () =>
            {
                game.fly_award = false;
                flyCb?.Invoke(false);
                game.flyawardTypeS.Remove(type);
            });
        }
    }
}
