/*
 * Runs an air drop as a chain of delayed calls: hidden and closed to taps at first, then shown
 * falling, then open to taps once it has landed and smokes. A tap opens the perk choice, whose
 * callback kills the event, and the opened model stays on the field.
 */
namespace Convoy.Game;

/// <summary>An air drop: it comes down some time into the section, and gives perks when the player taps it.</summary>
public sealed class XEventKongTou : XEventObject
{
    Node? redsmoke;

    public static XEventKongTou? Create(float x, float z) => Create<XEventKongTou>(XStaticIdS.k_obj_id_event_kongtou, x, z, 0);

    protected override void MyStart()
    {
        base.MyStart();
        BanClick(true);
        HideBody(true);
        this.Later(Fall, SectionPlan.Current.event_kongtou_time);
    }

    public override void OnClick()
    {
        // Banned again at once, so that a second tap can't open another choice while the event is
        // still alive.
        BanClick(true);
        XRouGeEvent.Open(() =>
        {
            if (!IsDead()) MyOnDead();
        });
    }

    public override void MyOnDead()
    {
        base.MyOnDead();
        anim_CrossFade(XGameConsts.k_event_kongtou_open, k_fade, 1);
        if (redsmoke != null) XTools.StopEffect(redsmoke);
        redsmoke = null;
        LeaveDeadBody();
    }

    void Fall()
    {
        if (IsDead()) return;
        HideBody(false);
        XSound.Play(XGameConsts.k_kongtou_show);
        this.Later(Land, XGameConsts.k_kongtou_fall_time);
    }

    void Land()
    {
        if (IsDead()) return;
        BanClick(false);
        XSound.Play(XGameConsts.k_kongtou_yan);
        redsmoke = XTools.Clone(XGameConsts.k_event_kongtou_redsmoke);
        redsmoke.Alive()?.SetParent(Node, keepWorldPose: false);
    }
}
