using System.Numerics;
using static Convoy.Game.XGameConsts;

namespace Convoy.Game;

/// <summary>An enemy building that shoots down the aircraft of an item dropped near it, and then needs time to cool down.</summary>
public sealed class XFangKongPaoObject : XBuildObject
{
    // A shot follows the aircraft over the last stretch of its approach.
    const float k_sweep_length = 30;

    // After a shot the barrels drop to this pitch, in degrees.
    const float k_rest_pitch = 17, k_rest_time = 1;

    // An idle gun looks for a new direction between these angles from its current one. Facing the wrong way, it may find none.
    const float k_idle_min_turn = 50, k_idle_max_turn = 100;
    const int k_idle_draws = 100;

    // Where the cool-down and the warning sign are shown, from the gun.
    static readonly Vector3 k_cd_offset = new(1.5f, 2, 0), k_warning_offset = new(0, 4, 0);

    XFangKongPaoMono FangKongPaoMn;
    FangKongPaoUi? fangkongpaoUi;

    // The ring that shows its reach.
    Node? fangkongpao_quan;
    Animator? fangkongpao_quan_ani;

    /// <summary>An aircraft item is being dragged.</summary>
    bool isItem;

    /// <summary>This is the gun that aims or fires at it.</summary>
    bool isTargetItem;

    // Where the aircraft is, and where the gun is turning to.
    Vector3 targetItemV3, targetV3;

    /// <summary>Seconds since the last idle direction was chosen.</summary>
    float timer;

    // Seconds of cool-down in all, and left.
    float cd_time, cd_timer;

    Tween? iT;

    public bool isReady { get; private set; } = true;

    public static XFangKongPaoObject? Create(float x, float z, float angle, int lv) =>
        Create<XFangKongPaoObject>(XStaticIdS.k_obj_id_fangkongpao, x, z, angle, lv, soldier_id: "", isGood: false);

    /// <summary>An aircraft item is being dragged at this point.</summary>
    /// <param name="isTarget">This gun would shoot it down.</param>
    public void SetFangKongTarget(Vector3 point, bool isTarget)
    {
        if (!isReady) return;
        (isItem, isTargetItem) = (true, isTarget);
        if (isTarget) targetItemV3 = point with { Y = XShuZhi.k_fangkongpao_fanwei_height };
    }

    public void ClearFangKongTarget()
    {
        if (isReady) isItem = isTargetItem = false;
    }

    /// <summary>Fires at the aircraft that is on its way to this point.</summary>
    public void StartFangKongShoot(Vector3 point)
    {
        if (!isReady) return;
        (isReady, isTargetItem) = (false, true);
        targetItemV3 = new Vector3(point.X, XShuZhi.k_fangkongpao_fanwei_height, point.Z - k_sweep_length);
        iT = Tween.Value(this, () => targetItemV3.Z, z => targetItemV3.Z = z, point.Z, XShuZhi.k_fangkongpao_shoot_time)
            .OnDone(() => iT = null);
        foreach (var muzzle in FangKongPaoMn.paokou)
            XTools.CloneEffect(k_fangkongpaota_effects, is_hide: false, null)?.SetParent(muzzle, keepWorldPose: false);
        XSound.Play(k_fangkongpao_shoot);
        this.Later(StartFangKongCd, XShuZhi.k_fangkongpao_shoot_time);
    }

    public override void MyOnDead()
    {
        base.MyOnDead();
        RemoveSigns();
    }

    protected override void MyAwake()
    {
        base.MyAwake();
        FangKongPaoMn = Node.Need<XFangKongPaoMono>();
    }

    protected override void MyStart()
    {
        base.MyStart();
        cd_time = XStaticMgr.instance.GetJianZhuLv(sdata.id, lv)?.fangkongpaocd ?? 0;
        fangkongpaoUi = FangKongPaoUi.Create();
        fangkongpao_quan = XTools.Clone(k_fangkongpao_quan);
        if (fangkongpao_quan == null) return;
        fangkongpao_quan.SetParent(Node, keepWorldPose: false);
        fangkongpao_quan_ani = fangkongpao_quan.Child(0)?.Get<Animator>();
        fangkongpao_quan.Active = false;
    }

    protected override void MyUpdate()
    {
        base.MyUpdate();
        if (IsDead()) return;
        if (isTargetItem) LookTarget(targetV3 = targetItemV3);
        else if (isReady)
        {
            timer += Time.Delta;
            if (timer >= k_fangkongpao_target_timer) RandomLookPos();
            LookTarget(targetV3);
        }
        ShowUI();
        ShowFanWeiQuan();
    }

    protected override void MyOnDestroy()
    {
        base.MyOnDestroy();
        iT?.Kill();
        RemoveSigns();
    }

    void StartFangKongCd()
    {
        // It was not ready when the drag ended and missed that; its ring must not come back after the cool-down.
        (isItem, isTargetItem, cd_timer) = (false, false, cd_time);
        var pao = FangKongPaoMn.pao;
        Tween.RotateLocal(pao, pao.LocalEuler with { X = k_rest_pitch }, k_rest_time).With(Ease.OutBounce);
        this.Later(() => isReady = true, cd_time);
    }

    void RandomLookPos()
    {
        timer = 0;
        var dizuo = FangKongPaoMn.dizuo;
        for (int draw = 0; draw < k_idle_draws; draw++)
        {
            var point = new Vector3(
                float.Lerp(k_fangkongpao_min_posx, k_fangkongpao_max_posx, Device.Random.NextSingle()),
                targetV3.Y,
                float.Lerp(k_fangkongpao_min_posz, k_fangkongpao_max_posz, Device.Random.NextSingle()));
            if (Angles.Between(dizuo.Forward, point - dizuo.Position) is not (> k_idle_min_turn and < k_idle_max_turn)) continue;
            targetV3 = point;
            return;
        }
    }

    /// <summary>Turns mount and barrels part of the way towards a point.</summary>
    void LookTarget(Vector3 target)
    {
        // The fraction is given for a frame at the target rate; this keeps the pace at any other, and stops the gun in a pause.
        float share = 1 - MathF.Pow(1 - k_fangkongpao_angleSpeed, Time.Delta * Time.TargetFrameRate);
        Node dizuo = FangKongPaoMn.dizuo, pao = FangKongPaoMn.pao;
        if (Angles.Look((target with { Y = 0 }) - dizuo.Position) is not { } facing) return;
        var turned = Quaternion.Slerp(dizuo.Rotation, facing, share);

        // The barrels are aimed as if the mount had arrived.
        dizuo.Rotation = facing;
        var delta = target - pao.Position;
        float distance = (delta with { Y = 0 }).Length();
        if (distance <= 0) return;
        delta.Y = Math.Clamp(delta.Y, distance * Tan(k_fangkongpao_max_angle), distance * Tan(k_fangkongpao_min_angle));
        if (Angles.Look(delta) is { } aim) pao.Rotation = Quaternion.Slerp(pao.Rotation, aim, share);
        dizuo.Rotation = turned;
    }

    static float Tan(float degrees) => MathF.Tan(float.DegreesToRadians(degrees));

    void ShowUI()
    {
        cd_timer = MathF.Max(0, cd_timer - Time.Delta);
        if (fangkongpaoUi == null) return;
        Vector3 cd = Node.Position + k_cd_offset, warning = Node.Position + k_warning_offset;
        fangkongpaoUi.ShowCd(cd_timer, cd_time, cd.X, cd.Y, cd.Z);
        fangkongpaoUi.ShowJiangGao(warning.X, warning.Y, warning.Z, isTargetItem);
    }

    void ShowFanWeiQuan()
    {
        if (fangkongpao_quan == null) return;
        fangkongpao_quan.Active = isItem && cd_timer <= 0;
        string state = isTargetItem ? k_fangkongpao_red_ani : k_fangkongpao_bule_ani;
        if (isItem && fangkongpao_quan_ani != null && fangkongpao_quan_ani.State != state) fangkongpao_quan_ani.Play(state);
    }

    void RemoveSigns()
    {
        fangkongpaoUi.Alive()?.Node.Destroy();
        fangkongpao_quan.Alive()?.Destroy();
    }
}
