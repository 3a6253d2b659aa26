using System.Numerics;

namespace Convoy.Game;

/// <summary>Something on the enemy's side that rewards the player who shoots or taps it.</summary>
public class XEventObject : XBaseObject
{
    protected const float k_fade = .1f;

    public XEventObjectMono mn;

    Animator? anim;

    /// <summary>Taps are ignored.</summary>
    public bool isBanClick { get; private set; }

    /// <summary>Null without a row or a model.</summary>
    public static T? Create<T>(string sid, float x, float z, float angle) where T : XEventObject, new()
    {
        var mapEvent = base_Create<T>(sid, false, x, z, 1);
        if (mapEvent != null) mapEvent.Node.LocalEuler = new Vector3(0, angle, 0);
        return mapEvent;
    }

    protected override void MyAwake()
    {
        base.MyAwake();
        mn = Node.Need<XEventObjectMono>();
        anim = Node.GetBelow<Animator>(inactiveToo: true);
    }

    protected override void MyStart()
    {
        base.MyStart();
        if (!mn.isClick) return;
        XTouch.OnClick(myCollider, () =>
        {
            if (!IsDead() && !isBanClick && BattleController.Current.Alive() is { isOverOrIng: false }) OnClick();
        });
    }

    public override void MyOnDead()
    {
        base.MyOnDead();
        BattleController.Current.Alive()?.RemoveEventObject(this);
    }

    public virtual void OnClick() => Log.Info("XEventObject.OnClick");

    public void BanClick(bool is_ban) => isBanClick = is_ban;

    public void HideBody(bool is_hide)
    {
        foreach (var part in Node.ChildrenNow) part.Active = !is_hide;
    }

    /// <summary>Leaves the model on the field when the event is removed.</summary>
    public void LeaveDeadBody()
    {
        foreach (var part in Node.ChildrenNow) part.SetParent(Node.Parent);
    }

    /// <param name="duration">Fraction of the state's length.</param>
    public void anim_CrossFade(string state, float duration, float speed)
    {
        if (anim == null) return;
        anim.Speed = speed;
        anim.CrossFade(state, duration);
    }

    public void anim_Play(string state, float speed)
    {
        if (anim == null) return;
        anim.Speed = speed;
        anim.Play(state);
    }
}
