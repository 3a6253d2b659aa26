using System.Numerics;

namespace Convoy.Game;

/// <summary>A vehicle of the player's convoy. When it drives is up to its AI.</summary>
public sealed class XCarObject : XBaseObject
{
    const int k_spawn_paths = 2;

    /// <summary>The cross-fade time, as a fraction of the clip's length.</summary>
    const float k_fade = .1f;

    public XCarObjectMono mn;

    /// <summary>Template of its path through a section.</summary>
    public string carpath = "";

    /// <summary>Drives ahead of this one.</summary>
    public XCarObject? frontCar;

    XCarObjectAI? ai;
    XFightObjSpawn? spawn;
    CarWheels wheels;

    /// <summary>Starting, driving or braking: one replaces the other.</summary>
    XSound? car_move_sound;

    /// <summary>Null between two sections, and for a vehicle whose path is missing.</summary>
    public GlidePathMove? path { get; private set; }

    // The animators of the body, and of the gunner or the turret.
    Animator anim => mn.car_anim;
    Animator animRen => mn.person_anim;

    /// <summary>It has a turret in place of a gunner.</summary>
    bool IsTank => Is(XStaticIdS.k_obj_id_tank_car);

    readonly record struct car_un_soldier_data(string sid, int lv, bool count_bing_num);

    /// <summary>The delayed calls of the soldiers still inside, and whether each counts against the troop cap.</summary>
    readonly Dictionary<int, bool> listCreatePersonLate = [];

    /// <summary>How many of each kind wait for the next section.</summary>
    readonly OrderedMap<car_un_soldier_data, int> un_soldier_num_s = [];

    /// <summary>Null without a row or a model.</summary>
    /// <param name="path">The mover of a destroyed vehicle, to drive on from where that was.</param>
    public static XCarObject? Create(string sid, int lv, float x, float z, string carpath, GlidePathMove? path = null)
    {
        var car = base_Create<XCarObject>(sid, true, x, z, lv);
        if (car == null) return null;
        car.carpath = carpath;
        if (path == null) car.LayPath();
        else (car.path, path.transNeedPath) = (path, car.Node);
        car.ai = car.Node.Add<XCarObjectAI>();
        return car;
    }

    protected override void MyAwake()
    {
        base.MyAwake();
        mn = Node.Need<XCarObjectMono>();
        wheels = new CarWheels(mn);
        spawn = XFightObjSpawn.Create(mn.off_point, XGameConsts.k_spawn_path_car, k_spawn_paths);
    }

    protected override void MyStart()
    {
        base.MyStart();
        zidanNum = int.MaxValue;
    }

    protected override void MyUpdate()
    {
        base.MyUpdate();
        wheels.Update();
        if (XGame.instance != null && !IsDead()) ReCreatePersonS(XGame.instance);
    }

    protected override void MyOnDestroy()
    {
        base.MyOnDestroy();
        SetSound(null);
    }

    protected override UnitAI? ActiveAI => ai.Alive();

    public override void MyOnDead()
    {
        base.MyOnDead();
        mn.modelBoom.Alive()?.Explode(sdata.default_dead_time);
        LeaveRemains(mn.wreck);
        CancelCreatePerson();
        XGame.instance.Alive()?.RemoveCarObject(this);

        // A wreck neither rolls on nor starts again.
        ai.Alive()?.Destroy();
        path.Alive()?.PausePathMove(0, null);
        SetSound(null);
    }

    /// <summary>Drives into the next section. Both points are in the current container.</summary>
    public void NextStage(Vector3 from, Vector3 to, float time)
    {
        path.Alive()?.StopPathMove(0, null);
        path = null;
        Node.SetParent(BattleController.Current.Alive()?.cur_container);
        (Node.LocalPosition, Node.LocalRotation) = (from, Quaternion.Identity);
        Tween.MoveLocal(Node, to, time).With(Ease.Linear).OnDone(LayPath);
    }

    public bool CanMove() => path != null;

    /// <returns>Seconds until it has its full speed.</returns>
    public float StartMove()
    {
        float seconds = Shift(XGameConsts.k_anim_name_car_startup, XGameConsts.k_anim_name_car_ren_startup, XGameConsts.k_car_engine);
        path.Alive()?.StartPathMove(seconds, 1, () =>
        {
            SteadyGunner();
            AnimMove();
        });
        return seconds;
    }

    /// <param name="cb">Runs when it has stopped.</param>
    /// <returns>Seconds until then.</returns>
    public float PauseMove(Action? cb)
    {
        float seconds = Shift(XGameConsts.k_anim_name_car_brake, XGameConsts.k_anim_name_car_ren_brake, XGameConsts.k_car_stop);
        path.Alive()?.PausePathMove(seconds, () =>
        {
            SteadyGunner();
            AnimIdle();
            cb?.Invoke();
        });
        return seconds;
    }

    public void AnimIdle() => anim.CrossFade(XGameConsts.k_anim_name_car_idle, k_fade);

    public void AnimRenShoot()
    {
        if (!IsTank) XSound.Play(XGameConsts.k_car_gun);
        animRen_Play(XGameConsts.k_anim_name_car_ren_shoot, atkSpeedPer);
    }

    public void AnimRenLookAt() => AnimRenIdle();

    public void AnimRenIdle()
    {
        if (!IsTank) animRen_CrossFade(XGameConsts.k_anim_name_car_ren_idle, k_fade, 1);
    }

    public void animRen_Play(string state, float speed)
    {
        animRen.Speed = speed;
        animRen.Play(state);
    }

    /// <param name="duration">Fraction of the state's length.</param>
    public void animRen_CrossFade(string state, float duration, float speed)
    {
        animRen.Speed = speed;
        animRen.CrossFade(state, duration);
    }

    void LayPath() => path = GlidePathMove.Create(Node, carpath, Node.LocalPosition, Quaternion.Identity, false, null, 1, true);

    /// <summary>Shows and sounds a start or a stop.</summary>
    /// <returns>Seconds of the body's clip.</returns>
    float Shift(string bodyState, string gunnerState, string sound)
    {
        if (!IsTank) animRen_CrossFade(gunnerState, k_fade, 1);
        SetSound(XSound.Play(sound));
        anim.CrossFade(bodyState, k_fade);
        return XTools.GetAnimatorLength(anim, bodyState);
    }

    /// <summary>After a start or a stop the gunner goes back to what he was doing.</summary>
    void SteadyGunner()
    {
        if (isShootIng && !IsTank) AnimRenShoot();
        else AnimRenIdle();
    }

    void AnimMove()
    {
        SetSound(XSound.PlayNoDestroy(XGameConsts.k_car_move, 1, true));
        anim.CrossFade(IsTank ? XGameConsts.k_anim_name_tank_move : XGameConsts.k_anim_name_car_move, k_fade);
    }

    void SetSound(XSound? sound)
    {
        car_move_sound.Alive()?.ToDestroy();
        car_move_sound = sound;
    }

    // Soldiers leave the vehicle one after another. Those whose turn comes while nothing fights wait for the next section.

    /// <summary>Soldiers beyond the number in the troop's row are extra ones.</summary>
    /// <param name="bing_lv">0 for the player's level of the troop.</param>
    public void CreatePerson(XGame game, string sid, int num, int bing_lv, bool count_bing_num)
    {
        int usual = XStaticMgr.instance.GetSbingzhongTable(sid)?.num ?? num;
        var kind = new car_un_soldier_data(sid, bing_lv, count_bing_num);
        for (int i = 0; i < num; i++)
        {
            bool isExNum = i >= usual;
            int later = 0;
            later = this.Later(() =>
            {
                listCreatePersonLate.Remove(later);
                if (game.isOver) un_soldier_num_s[kind] = un_soldier_num_s.Get(kind, 0) + 1;
                else game.AddFightObject(SpawnFightObj(sid, bing_lv, count_bing_num, isExNum));
            }, i * XShuZhi.k_spawn_car_delay);
            listCreatePersonLate[later] = count_bing_num;
        }
    }

    /// <summary>Sends the waiting soldiers out once the battle runs.</summary>
    public void ReCreatePersonS(XGame game)
    {
        if (un_soldier_num_s.Count == 0 || game.isOver) return;
        foreach (var (kind, count) in un_soldier_num_s) CreatePerson(game, kind.sid, count, kind.lv, kind.count_bing_num);
        un_soldier_num_s.Clear();
    }

    /// <summary>One soldier over the ramp; the caller lists him with the battle.</summary>
    public XFightObject? SpawnFightObj(string sid, int lv, bool count_bing_num, bool isExNum)
    {
        if (spawn == null) return null;
        if (lv == 0) lv = XDataMgr.instance.GetBing(sid)?.lv ?? 1;
        return spawn.Spawn(sid, true, lv, spawn.AwayFrom(Node), count_bing_num, 0, isExNum);
    }

    /// <summary>The soldiers still inside never come out, and give their places under the troop cap back.</summary>
    public void CancelCreatePerson()
    {
        foreach (var (later, isCounted) in listCreatePersonLate)
        {
            XLater.Cancel(later);
            if (isCounted) XMainFightUi.instance.Alive()?.BingDeth();
        }
        listCreatePersonLate.Clear();
    }
}
