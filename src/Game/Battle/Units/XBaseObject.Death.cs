using System.Numerics;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// Dying: the reports, the killer's rewards, and clearing up.
public abstract partial class XBaseObject
{
    const float k_death_charge_fuse = 1, k_flame_trap_height = .1f;

    /// <summary>An explosion killed the unit; <see cref="long_dead_v3"/> is where.</summary>
    public bool is_long_dead;

    public Vector3 long_dead_v3;

    /// <summary>The unit dies and lies there for a while.</summary>
    public virtual void MyOnDead()
    {
        hp = 0;                                                     // first: the end of a reprieve kills a unit that is alive
        if (!BattleIsOver) NorBuffOnDead();
        ClearBuff();
        StopFighting();
        this.Later(Node.Destroy, is_long_dead && sdata.long_dead_time > 0 ? sdata.long_dead_time : sdata.default_dead_time);
        if (sdata.dead_eff != "")
        {
            ShowEffectAt(sdata.dead_eff, Node.Position);
            if (sdata.dead_eff_sound != "") XSound.Play(sdata.dead_eff_sound);
        }
        if (!BattleController.IsOnPvp) PayBounty();
    }

    /// <summary>The unit vanishes without a death scene.</summary>
    public virtual void MyOnDeadSp()
    {
        hp = 0;
        StopFighting();
        Node.Destroy();
        PayBounty();
    }

    /// <summary>A sapper has cleared the unit away.</summary>
    public void SpDead()
    {
        XTaskManager.instance.do_task(XTaskStaticS.t_destroy_building, false, "", false, [sdata.id, "1"]);
        MyOnDeadSp();
    }

    public void SimDead()
    {
        if (!IsDead()) MyOnDead();
    }

    public void SimDestroy()
    {
        SimDead();
        Node.Destroy();
    }

    /// <param name="fromObj_type">The killer's kind, -1 without a killer.</param>
    public void DoTaskOnMyDead(string zidan_type, int fromObj_type, string fromObj_id)
    {
        if (IsPerson && !isGood)
        {
            string troop = fromObj_type == XStaticEnum.k_obj_type_person ? fromObj_id : "";
            string vehicle = fromObj_type == XStaticEnum.k_obj_type_car ? fromObj_id : "";
            XGameTask.on_kill_bing(sdata.id, troop, vehicle, zidan_type, debuff.Is(k_debuff_type_kesou));
        }
        else if (IsBuilding) XGameTask.on_kill_jianzhu(sdata.id, XMainFightUi.instance.Alive()?.CanBingNum() == 0);
    }

    /// <summary>What the killer gets out of it.</summary>
    protected virtual void OnBeKilledTalent(XBaseObject? fromObj)
    {
        if (fromObj == null || fromObj.IsDead()) return;
        fromObj.killCount++;

        if (fromObj.killCount == 1 && fromObj.Is(k_obj_id_tuji_man))
            fromObj.AddZidanNumPer(fromObj.TalentOf(k_obj_id_tuji_man, k_talent_8_yubeidanjia).Per);

        if (fromObj.TalentOf(k_obj_id_ansha_man, k_talent_105_qianxingdashi).Roll()) fromObj.EnterStealth();
        var streak = fromObj.TalentOf(k_obj_id_ansha_man, k_talent_105_jingying);
        if (streak.Per > 0 && streak.Per2 >= streak.Per * fromObj.killCount) fromObj.AtkAddEff();

        if (fromObj.TalentOf(k_obj_id_ghosts_man, k_talent_112_shenqiangshou).IsActive) fromObj.nextSpAttack = true;

        if (Is(k_obj_id_base_build)) ResupplyPlayer();

        if (fromObj.TalentOf(k_obj_id_penhuo_man, k_talent_102_huoyanxianjing) is { IsActive: true } trap)
        {
            var ground = Node.Position with { Y = k_flame_trap_height };
            XCircleAreaObject.Create(!fromObj.isGood, k_circle_flame_trap, 1, trap.Value2, ground, [trap.Value]);
        }

        var feast = fromObj.TalentOf(k_obj_id_ansha_man, k_talent_105_xixue);
        if (feast.Per2 > 0) fromObj.AddTotalHpPer(feast.Per2, feast.Value3 / 100);
    }

    /// <summary>A grenadier can leave a charge behind.</summary>
    protected virtual void OnDeadRouge()
    {
        float per = TalentOf(k_obj_id_liudan_man, k_talent_10_yichan).Per;
        if (per <= 0) return;
        var charge = new Shot(isGood, Node.Position, Node.Position, Round.Up(per * atk), 0, this);
        XDingShiZiDanObject.Create(k_liuan_yichan_zidan_id, charge, k_death_charge_fuse);
    }

    /// <summary>Shows a ruin or a wreck, which stays in the section after the unit is gone.</summary>
    protected void LeaveRemains(Node? remains)
    {
        if (remains == null) return;
        remains.Active = true;
        remains.SetParent(Node.Parent);
    }

    /// <summary>Adds battle energy and shows it over the unit. Nothing happens without a HUD, as in PvP.</summary>
    protected void RefundEnergy(int amount)
    {
        if (amount <= 0 || Battle.Alive()?.Hud.Alive() is not { } hud) return;
        hud.AddTiLi(amount);
        XDropTiliUi.Open(amount, Node);
    }

    void Die(string zidan_type, Vector3 zidanV3, XBaseObject? killer)
    {
        (is_long_dead, long_dead_v3) = (zidan_type == k_zidan_type_bomb, zidanV3);
        if (Battle.Alive() is XGame) DoTaskOnMyDead(zidan_type, killer.Alive()?.sdata.type ?? -1, killer.Alive()?.sdata.id ?? "");
        OnBeKilledTalent(killer);
        OnDeadRouge();
        MyOnDead();
    }

    void StopFighting()
    {
        ClearDebuff();
        ClearDot();
        DestroyCircle();
        ExitStealth();
        DestroyHp();
        DestroyDebuffSlider();
        DestroyHpState();
        if (myCollider != null) myCollider.Enabled = false;
        ShowJiHuoIcon(false);
        CancelShots();
        StopShootSound();
    }

    void PayBounty()
    {
        if (!isGood && sdata.dead_tili > 0 && Battle != null)
            RefundEnergy(Battle.rouGe.GetRouGeAddPer(sdata.dead_tili, k_rouge_id_qiannengbaofa));
    }

    /// <summary>A supply soldier hands out what the enemy's fallen base held.</summary>
    static void ResupplyPlayer()
    {
        float per = XTalentTool.GetTalentPer(k_obj_id_buji_man, k_talent_106_jiesuan);
        if (per <= 0 || Battle == null || !XMapFinder.GetTypeEnemyIsInScene(true, k_obj_id_buji_man)) return;
        foreach (var soldier in Battle.goodManS)
            if (soldier != null) soldier.LoadRounds(Round.Up(per * soldier.sdata_bullet_num));
    }
}
