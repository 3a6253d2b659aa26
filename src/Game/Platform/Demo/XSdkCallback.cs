namespace Convoy.Game;

/// <summary>Queues the platform's callbacks from any thread; <see cref="Update"/> runs them on the main thread.</summary>
public sealed class XSdkCallback
{
    readonly MainThreadQueue queue = new();

    public Action? cb_OnInit_for_sdk;
    public Action? cb_OnGuangGao_for_sdk, cb_OnGuangGaoFail_for_sdk, cb_OnGuangGaoLoadFail_for_sdk;
    public Action? cb_OnGuangGaoFullScreenClosed_for_sdk, cb_OnGuangGaoFullScreenLoadFail_for_sdk;

    /// <summary>A minor has reached the play-time limit.</summary>
    public Action? cb_OnFangChenMiCallback_for_sdk;

    // The callback is looked up when it runs, not when it is queued.
    public void OnInit() => QueueOnMainThread(() => cb_OnInit_for_sdk?.Invoke());
    public void OnGuangGao() => QueueOnMainThread(() => cb_OnGuangGao_for_sdk?.Invoke());
    public void OnGuangGaoFail() => QueueOnMainThread(() => cb_OnGuangGaoFail_for_sdk?.Invoke());
    public void OnGuangGaoLoadFail() => QueueOnMainThread(() => cb_OnGuangGaoLoadFail_for_sdk?.Invoke());
    public void OnGuangGaoFullScreenClosed() => QueueOnMainThread(() => cb_OnGuangGaoFullScreenClosed_for_sdk?.Invoke());
    public void OnGuangGaoFullScreenLoadFail() => QueueOnMainThread(() => cb_OnGuangGaoFullScreenLoadFail_for_sdk?.Invoke());
    public void OnFangChenMiCallback() => QueueOnMainThread(() => cb_OnFangChenMiCallback_for_sdk?.Invoke());

    public void QueueOnMainThread(Action? action) => queue.QueueOnMainThread(action);
    public void Update() => UpdateDoActions();
    public void UpdateDoActions() => queue.UpdateDoActions();
}
