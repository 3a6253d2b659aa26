/*
 * Opens the barracks and the lobby's dialogs. The static using brings in the type_ and zichan_
 * constants and also Open, so a bare Open below is the one of XGetZiChanUi. Data and switches are
 * set before the screen that reads them.
 */
using static Convoy.Game.XGetZiChanUi;

namespace Convoy.Previews;

/// <summary>The barracks, the settings and the top-ups.</summary>
public static class LobbyPreviews
{
    [Preview]
    public static void Barracks()
    {
        // The barracks are turned on before their tab is shown.
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_junying, false);
        XMainUi.Show(XMainUi.junying);
    }

    [Preview] public static void Settings() => XSettingUi.Open(null);
    [Preview] public static void PlayerInfo() => XMainPlayerInfoUi.Open(null);
    [Preview] public static void GiftCode() => XRedeemBundilUi.Open(null, null);
    [Preview] public static void TopUpDiamonds() => Open(type_zhudong, "", zichan_zuanshi, 5, 0, 0, 0, null, null);
    [Preview] public static void TopUpMissingPetrol() => Open(type_beidong, "", zichan_qiyou, 3, 5, 0, 0, null, null);
    [Preview] public static void TopUpTickets() => Open(type_beidong, "", zichan_ticket, 5, 2, 0, 0, null, null);
    [Preview] public static void BuyTicket() => XGetZiChanTwoUi.Open(null, null);

    [Preview]
    public static void TopUpUsedUp()
    {
        // Set to zero before the dialog opens, so that it finds none left.
        XDataMgr.instance.player!.bq_danyao_qiyou_num = 0;
        Open(type_beidong, "", zichan_qiyou_danyao, 0, 5, 2, 5, null, null);
    }
}
