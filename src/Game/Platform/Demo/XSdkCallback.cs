namespace Convoy.Game;

/// <summary>Brings a platform's reports from any thread to the main thread, for whoever calls <see cref="Update"/> there.</summary>
public sealed class XSdkCallback
{
    readonly MainThreadQueue queue = new();

    public Action? cb_OnInit_for_sdk;
    public Action? cb_OnGuangGao_for_sdk, cb_OnGuangGaoFail_for_sdk, cb_OnGuangGaoLoadFail_for_sdk;
    public Action? cb_OnGuangGaoFullScreenClosed_for_sdk, cb_OnGuangGaoFullScreenLoadFail_for_sdk;

    /// <summary>A young player has played enough.</summary>
    public Action? cb_OnFangChenMiCallback_for_sdk;

    // Which callback runs is looked up when its turn comes.
    public void OnInit() => QueueOnMainThread(() => cb_OnInit_for_sdk?.Invoke());
    public void OnGuangGao() => QueueOnMainThread(() => cb_OnGuangGao_for_sdk?.Invoke());
    public void OnGuangGaoFail() => QueueOnMainThread(() => cb_OnGuangGaoFail_for_sdk?.Invoke());
    public void OnGuangGaoLoadFail() => QueueOnMainThread(() => cb_OnGuangGaoLoadFail_for_sdk?.Invoke());
    public void OnGuangGaoFullScreenClosed() => QueueOnMainThread(() => cb_OnGuangGaoFullScreenClosed_for_sdk?.Invoke());
    public void OnGuangGaoFullScreenLoadFail() => QueueOnMainThread(() => cb_OnGuangGaoFullScreenLoadFail_for_sdk?.Invoke());
    public void OnFangChenMiCallback() => QueueOnMainThread(() => cb_OnFangChenMiCallback_for_sdk?.Invoke());

    public void QueueOnMainThread(Action? action) => queue.QueueOnMainThread(action);
    public void Update() => queue.UpdateDoActions();
}
