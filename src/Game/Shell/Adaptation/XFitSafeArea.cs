namespace Convoy.Game;

/// <summary>Fits a full-screen panel to the device's safe area.</summary>
public sealed class XFitSafeArea : Component
{
    UiRect? _panel;
    UiBox _safeArea, _lastSafeArea;

    /// <summary>Its children can rely on their anchors.</summary>
    internal bool Fitted => _lastSafeArea != default;

    protected override void Awake()
    {
        _panel = Node.Get<UiRect>();
        _safeArea = Screen.SafeArea;
    }

    protected override void Start() => Apply();
    protected override void Update() => Apply();

    void Apply()
    {
        if (_panel == null || _safeArea == _lastSafeArea) return;
        _lastSafeArea = _safeArea;
        _panel.AnchorMin = _safeArea.Min / Screen.Size;
        _panel.AnchorMax = _safeArea.Max / Screen.Size;
    }
}
