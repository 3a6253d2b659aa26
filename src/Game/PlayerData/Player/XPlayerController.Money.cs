namespace Convoy.Game;

public static partial class XPlayerController
{
    /// <summary>Adds money, or spends it with a negative amount.</summary>
    public static int actionMoney(long amount, bool isSave)
    {
        if (amount == 0 || XDataMgr.instance.player is not { } player || amount < 0 && player.money + amount < 0) return -1;
        player.money += amount;
        if (isSave) player.Save();
        return 0;
    }
}
