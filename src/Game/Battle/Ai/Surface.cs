/*
 * Gives the battle code a set of callable members for map queries, the AI base classes, projectile
 * factories and item input. The bodies hold no logic: list queries return a new empty list,
 * lookups and factories return null, tests return false, and void methods change nothing. No state
 * passes between the types, so no order of calls matters here. Callers end up on their "nothing
 * found" or "nothing created" branch and must accept null.
 */
using System.Numerics;

namespace Convoy.Game;

// TODO: placeholder. Signatures only; this file goes when the bodies land.
public static class XMapFinder
{
    /// <summary>
    /// Returns a fresh empty list and leaves the one passed as into untouched, so a caller has to
    /// read the returned list, not its own buffer. The same holds for the other queries here that
    /// take into.
    /// </summary>
    public static List<PersonUnit> GetNearPersonS(bool isGood, Vector3 from, float radius, XBaseObject? self = null, List<PersonUnit>? into = null) => [];
    public static List<XBaseObject> GetNearEnemyS(bool isGood, Vector3 from, float radius, bool checkStealth, List<XBaseObject>? into = null) => [];
    public static List<XBuildObject> GetNearBuildS(Vector3 from, float radius, string[] ids, List<XBuildObject>? into = null) => [];
    public static List<XBuildObject> GetAllBuildS(string id, List<XBuildObject>? into = null) => [];
    public static List<PersonUnit> GetTypeEnemyS(bool isGood, string bing_id, bool needOne, List<PersonUnit>? into = null) => [];
    public static bool GetTypeEnemyIsInScene(bool isGood, string bing_id) => false;
    public static int GetEnemyLv(bool isGood, string bing_id) => 0;
    public static XBaseObject? GetNearestEnemy(Vector3 from, float radius, bool checkStealth) => null;
    public static XBaseObject? GetBaseObjectByCollider(bool isGood, Collider aCollider, string[] expect_idS) => null;
    public static List<Vector3> GetNoBuildPosS(Vector3 from, int radiusX, int radiusY, int num) => [];
}

public abstract class UnitAI : Component
{
    /// <summary>
    /// The three hooks have empty bodies, so at this level nothing records which debuffs are active
    /// or who attacked.
    /// </summary>
    public virtual void OnForceDebuffEnter(string type) { }
    public virtual void OnForceDebuffLeave(string type) { }
    public virtual void OnDecHp(XBaseObject? fromObj) { }
}

public abstract class PersonAI : UnitAI
{
    /// <summary>
    /// These properties are not virtual: a subclass can only hide them, and a call through a
    /// PersonAI reference still gets false or null.
    /// </summary>
    public bool IsRushing => false;
    public bool IsRunObject => false;
    public XBaseObject? RunObject => null;
    public XBaseObject? ShootObject => null;
    public virtual void OnRealShoot() { }
    public virtual void MyOnDead() { }
    public void EnterStealth() { }
    /// <summary>
    /// False means that the unit was not hidden before the call.
    /// </summary>
    public bool ExitStealth() => false;
}

public sealed class XFightObjectAI : PersonAI;
public sealed class XCarObjectAI : UnitAI;

public sealed class XBuildObjectAI : UnitAI
{
    /// <summary>
    /// Queues no delayed calls, which leaves CancelCreatePerson with nothing to undo.
    /// </summary>
    public void CreatePersonQueue(int spawn_build_num, string soldier_id, int bing_lv, bool count_bing_num) { }
    public void CancelCreatePerson() { }
}

public sealed class XZidanObject : Component
{
    public static XZidanObject? Create(string zidan_id, in Shot shot, string fromObjId, bool isOnlyOnce = true, bool isZhongLi = false) => null;
}

public sealed class XZidanAoeObject : Component;

public sealed class XLiuDanLineZiDanObject : Component
{
    public static XLiuDanLineZiDanObject? Create(string zidan_id, in Shot shot, Cluster cluster, bool col_bomb, bool is_son = false) => null;
}

public sealed class XHuoJianLineZiDanObject : Component { public static XHuoJianLineZiDanObject? Create(string zidan_id, in Shot shot) => null; }
public sealed class XGuiLeiLineZiDanObject : Component { public static XGuiLeiLineZiDanObject? Create(string zidan_id, in Shot shot) => null; }
public sealed class XDingShiZiDanObject : Component { public static XDingShiZiDanObject? Create(string zidan_id, in Shot shot, float dingshiTime) => null; }

public sealed class XPenHuoZiDan : Component
{
    public static XPenHuoZiDan? Create(in Shot shot, float time, float size_plus) => null;
    /// <summary>
    /// Reached only through a reference from elsewhere, as Create returns null; callers that keep
    /// its result need a null test before they end the flame.
    /// </summary>
    public void DestroyMySelf() { }
}

public static class XMineZiDan { public static XZidanAoeObject? Create(Vector3 to, int damage, XBaseObject? fromObj) => null; }
public static class XYouTongZiDan { public static XZidanAoeObject? Create(Vector3 to, int damage, XBaseObject? fromObj) => null; }
public static class XZombieSuoLianZiDan { public static XZidanAoeObject? Create(Vector3 from, int damage, XBaseObject? fromObj) => null; }

public sealed class XItemGame : Component
{
    /// <summary>
    /// Null on each read, so using a member without a null test throws.
    /// </summary>
    public static XItemGame? instance => null;
    public bool isCanAtk;
    public void CreateItemQuadA(SItemTable cur_item) { }
    public void ShowItem(bool isshow) { }
    public void SetInputDragPos() { }
    public bool IsUseItem() => false;
    public bool SetInputUpPos() => false;
    public void SetItemDie() { }
    public bool CreateItemQuadB() => false;
    public void CloseItem() { }
    public void ClearJiHuoTarget() { }
    public void ClearTuJiCarJiHuoTarget() { }
}
