using System.Numerics;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// Bars, markers and the effects on a unit.
public abstract partial class XBaseObject
{
    const float k_hp_bar_height = 2.5f, k_debuff_bar_height = 3.3f;

    /// <summary>Where the debuff icons of a soldier without a hit-point bar are: just over his hat.</summary>
    const float k_bare_debuff_bar_height = 2.3f;

    /// <summary>A large model flashes faintly, and no unit flashes again before the pause is over: steady fire must not bleach it.</summary>
    const float k_person_flash = .5f, k_large_flash = .16f, k_flash_pause_seconds = .35f;

    public HP? hpbar;

    /// <summary>Made for the first icon: most units never show one, and it costs 5 KB and a projection in every frame.</summary>
    public DebuffBingUi? debuffUI;

    readonly Dictionary<string, Node> dotEffs = [], norBuffEffs = [];
    Node? add_life, blood_suck, state_hp_eff_0, state_hp_eff_1, jihuo_point;
    double nextFlashAt;

    // Made once for each unit, so that a heal makes no garbage.
    Action? forgetAddLife, forgetBloodSuck;

    /// <summary>Puts an object at the unit's feet and lets it move with the unit.</summary>
    /// <param name="parent">A part of the unit; null for the unit itself.</param>
    public Node? Attach(Node? child, Node? parent = null)
    {
        if (child == null) return null;
        child.SetParent(parent.Alive() ?? Node, keepWorldPose: false);
        (child.LocalPosition, child.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        return child;
    }

    public void CreateHpBar() => hpbar = HP.Create();
    public void CreateDebuffBar() => debuffUI = DebuffBingUi.Create();

    public void ShowHp()
    {
        var at = Node.Position;
        if (hpbar != null) hpbar.ShowHp(hp, TotalHp, at.X, at.Y + k_hp_bar_height, at.Z, isGood);
    }

    public void ShowDebuffSlider()
    {
        var at = Node.Position;
        float height = IsPerson && hpbar == null ? k_bare_debuff_bar_height : k_debuff_bar_height;
        if (debuffUI != null) debuffUI.ShowHp(at.X, at.Y + height, at.Z);
    }

    /// <summary>The heal effect goes with the bar.</summary>
    public void DestroyHp()
    {
        if (hpbar != null) hpbar.Node.Destroy();
        hpbar = null;
        CloseAddLife();
    }

    public void DestroyDebuffSlider()
    {
        debuffUI.Alive()?.Node.Destroy();
        debuffUI = null;
    }

    public void AddDebuffIcon(string type)
    {
        if (type is not (k_debuff_type_zhimang or k_debuff_type_xuruo or k_debuff_type_chihuan or k_debuff_type_baolu)) return;
        if (debuffUI == null) CreateDebuffBar();
        ShowDebuffSlider();
        debuffUI!.ShowHpDebuff(
            type == k_debuff_type_zhimang, type == k_debuff_type_xuruo, type == k_debuff_type_chihuan, type == k_debuff_type_baolu);
    }

    public void RemoveDebuffIcon() => debuffUI.Alive()?.ShowHpDebuff(false, false, false, false);

    /// <summary>Smoke and fire on a damaged unit.</summary>
    public void RefeshHpState()
    {
        ShowHpState(ref state_hp_eff_0, sdata.state_hp_0, sdata.state_eff_0);
        ShowHpState(ref state_hp_eff_1, sdata.state_hp_1, sdata.state_eff_1);
    }

    /// <summary>Marks the unit while the player's soldiers or the assault car focus on it.</summary>
    public void UpdateJiHuoIcon() =>
        ShowJiHuoIcon(Battle != null && (Battle.jiHuoObj == this || Battle.Alive() is XGame game && game.tuJiCarJiHuoObj == this));

    public void ShowJiHuoIcon(bool isShow)
    {
        ShowWhile(isShow, ref jihuo_point, XGameConsts.k_effects_jihuo_B);
        if (isShow && jihuo_point != null)
            (jihuo_point.LocalPosition, jihuo_point.Rotation) = (Vector3.UnitY * XGameConsts.k_jihuo_pos_y, Quaternion.Identity);
    }

    public void AtkAddEff() => Attach(XTools.ClonePoolEff(XGameConsts.k_effects_atk_plus_effect));

    public void ShowAddLife(bool isShow)
    {
        if (!isShow) return;
        CloseAddLife();
        add_life = Attach(XTools.ClonePoolEff(XGameConsts.k_add_life, forgetAddLife ??= () => add_life = null));
    }

    public void CloseAddLife() => XTools.DestroyEffect(add_life);

    public void ShowXixueEff()
    {
        if (blood_suck == null)
            blood_suck = Attach(XTools.ClonePoolEff(XGameConsts.k_effects_blood_suck_effect, forgetBloodSuck ??= () => blood_suck = null));
    }

    public void AddNorbuffEff(string type) => Wear(norBuffEffs, type, NorbuffEffect(type));
    public void RemoveNorbuffEff(string type) => TakeOff(norBuffEffs, type);

    public void AddDotEff(string type)
    {
        var model = Node.Child(0);
        if (type == k_dot_type_burn && Wear(dotEffs, type, sdata.dot_burn_eff) is { } flames && model != null)
            flames.LocalRotation = model.LocalRotation;
    }

    public void RemoveDotEff(string type) => TakeOff(dotEffs, type);

    // Only soldiers have outlines.
    public virtual void OutLineNormal() { }
    public virtual void OutLineRed() { }
    public virtual void OutLineYellow() { }

    /// <summary>The template that the unit wears under a buff; empty when there is none.</summary>
    protected virtual string NorbuffEffect(string type) => "";

    protected static Node? ShowEffectAt(string path, Vector3 position)
    {
        var effect = XTools.ClonePoolEff(path);
        if (effect != null) (effect.Position, effect.Rotation) = (position, Quaternion.Identity);
        return effect;
    }

    /// <summary>Switches an effect on the unit. It is cloned when it is first needed, which for most units is never.</summary>
    protected void ShowWhile(bool isShown, ref Node? effect, string path)
    {
        if (isShown && effect == null) effect = Attach(XTools.Clone(path));
        if (effect != null) effect.Active = isShown;
    }

    /// <summary>Shows an effect on the unit until <see cref="TakeOff"/>. Null when it is shown already, or the path is empty.</summary>
    Node? Wear(Dictionary<string, Node> worn, string key, string path) =>
        path != "" && !worn.ContainsKey(key) && Attach(XTools.ClonePoolEff(path)) is { } effect ? worn[key] = effect : null;

    static void TakeOff(Dictionary<string, Node> worn, string key)
    {
        if (worn.Remove(key, out var effect)) XTools.DestroyEffect(effect);
    }

    void ShowHit(Vector3 hitV3, Vector3 zidanV3, XBaseObject? fromObj)
    {
        if (Time.Now >= nextFlashAt)
        {
            nextFlashAt = Time.Now + k_flash_pause_seconds;
            SolidModel.Flash(Node, IsPerson ? k_person_flash : k_large_flash);
        }
        if (sdata.hit_eff == "") return;
        bool isFrozen = fromObj != null && fromObj.TalentOf(k_obj_id_bu_man, k_talent_21_yedanzidan).IsActive;
        ShowEffectAt(isFrozen ? XGameConsts.k_hit_eff_yedan : sdata.hit_eff, hitV3)?.LookAt(zidanV3);
    }

    void ShowHpState(ref Node? effect, int percent, string path)
    {
        if (percent <= 0 || path == "") return;
        int threshold = (int)(percent / 100f * TotalHp);
        bool isShown = threshold > 0 && hp <= threshold;
        if (isShown && effect == null) effect = Attach(XTools.ClonePoolEff(path), Node.Find(XGameConsts.k_rotate_trans_name));
        if (effect != null) effect.Active = isShown;
    }

    void DestroyHpState()
    {
        XTools.DestroyEffect(state_hp_eff_0);
        XTools.DestroyEffect(state_hp_eff_1);
        state_hp_eff_0 = state_hp_eff_1 = null;
    }
}
