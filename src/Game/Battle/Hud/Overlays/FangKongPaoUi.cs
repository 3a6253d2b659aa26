namespace Convoy.Game;

/// <summary>The cool-down ring of an anti-aircraft gun, and its warning that an item is dragged into its range.</summary>
public sealed class FangKongPaoUi : UnitOverlay
{
    /// <summary>The ring is an arc; these are the fills at which it begins and that it spans.</summary>
    const float k_ring_start = .35f, k_ring_span = .62f;

    public Image slider;
    public Node cd_go, jianggao;

    public static FangKongPaoUi Create() => Create<FangKongPaoUi>(XGameConsts.k_fangkongpao_ui);

    protected override void Awake()
    {
        base.Awake();
        cd_go.Active = jianggao.Active = false;
    }

    public void ShowCd(float cur, float max, float x, float y, float z)
    {
        slider.Fill = cur / max * k_ring_span + k_ring_start;
        cd_go.Active = cur > 0;
        if (cur > 0) Place(cd_go, x, y, z);
    }

    public void ShowJiangGao(float x, float y, float z, bool isshow)
    {
        if (isshow && !jianggao.Active) XSoundSLimit.instance.Play(XGameConsts.k_fangkongpao_jianggao);
        jianggao.Active = isshow;
        Place(jianggao, x, y, z);
    }
}
