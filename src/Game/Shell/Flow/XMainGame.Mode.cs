namespace Convoy.Game;

// The running mode. Battle code that serves all modes asks here and never for a mode's own controller.
public sealed partial class XMainGame
{
    /// <summary>XStaticTypeS.k_game_type_...</summary>
    public int curGameType;

    public bool IsGameMain => curGameType == XStaticTypeS.k_game_type_main;
    public bool IsGameZombie => curGameType == XStaticTypeS.k_game_type_zombie;

    /// <summary>Nothing fights: before the start, between sections, after the end.</summary>
    public bool GameIsOver => Game != null ? Game.isOver : Zombie != null && Zombie.isOver;

    /// <summary>The same, and while the end is being shown.</summary>
    public bool GameIsOverOrIng => Game != null ? Game.isOverOrIng : Zombie != null && (Zombie.isOver || Zombie.isOverIng);

    public bool GameIsOnPvp => Game != null && Game.pvp != null && Game.pvp.isOnPvp;

    /// <summary>The perks of the running battle.</summary>
    public XRouGeMgr? GameRouGe => Game != null ? Game.rouGe : Zombie != null ? Zombie.rouGe : null;

    public int GameRouGeRefeshNum => Game != null ? Game.RouGeRefeshNum : Zombie != null ? Zombie.rouGeRefeshNum : 0;
    public int GameRouGeAllInNum => Game != null ? Game.RouGeAllInNum : Zombie != null ? Zombie.rouGeAllInNum : 0;

    /// <summary>The enemy on which the player has called all fire.</summary>
    public XBaseObject? GameJiHuoObj
    {
        get => Game != null ? Game.jiHuoObj : Zombie != null ? Zombie.jiHuoObj : null;
        set
        {
            if (Game != null) Game.jiHuoObj = value;
            else if (Zombie != null) Zombie.jiHuoObj = value;
        }
    }

    /// <summary>What shakes of the camera move.</summary>
    public Node? GameCamshake => Game != null ? Game.camshake : Zombie != null ? Zombie.camshake : null;

    /// <summary>Parent of all that a battle makes.</summary>
    public Node? GameCurContainer => Game != null ? Game.cur_container : Zombie != null ? Zombie.cur_container : null;

    /// <summary>What the player sees and uses in the running battle.</summary>
    public XFightBaseUi? MainFightUi => IsGameMain ? XMainFightUi.instance : IsGameZombie ? XZombieFightUi.instance : null;

    XGame? Game => IsGameMain ? XGame.instance : null;
    XGameZombie? Zombie => IsGameZombie ? XGameZombie.instance : null;
}
