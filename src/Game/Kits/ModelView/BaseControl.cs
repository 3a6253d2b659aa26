namespace Convoy.Game;

/// <summary>Ties a model to its views, and updates the model at every fixed step until it is destroyed.</summary>
public class BaseControl
{
    public BaseModel? bm;

    /// <summary>The first one is the main view.</summary>
    public readonly List<BaseView> bv_s = [];

    /// <summary>Id of the pending delayed destruction; 0 without one.</summary>
    int iT_laterDestroy;

    public BaseControl() => XUpdate.Reg(Update);

    public BaseView? bv => bv_s.Count > 0 ? bv_s[0] : null;

    public void SetM(BaseModel model)
    {
        bm = model;
        model.SetC(this);
    }

    /// <summary>Makes the view the main one.</summary>
    public void SetV(BaseView view) => Insert(0, view);

    public void AddV(BaseView view) => Insert(bv_s.Count, view);
    public T SetV<T>(Node go) where T : BaseView, new() => Insert(0, go.Add<T>());
    public T AddV<T>(Node go) where T : BaseView, new() => Insert(bv_s.Count, go.Add<T>());
    public void RemoveV(BaseView view) => bv_s.Remove(view);

    public virtual void Update() => bm?.Update();
    public virtual void OnDestroy() { }

    /// <param name="destroyViews">False only deactivates them, and keeps them in the list.</param>
    public void ToDestroy(bool destroyViews)
    {
        XUpdate.UnReg(Update);
        CancelLaterDestroy();
        if (bm is not null)
        {
            bm.OnDestroy();
            bm.is_destroy = true;
        }
        foreach (var view in bv_s.ToArray())                        // a destroyed view removes itself
        {
            if (view == null) continue;                             // one that was never active does not
            view.Node.Active = false;
            if (!destroyViews) continue;
            view.Node.SetParent(null);
            view.Node.Destroy();
        }
        if (destroyViews) bv_s.Clear();
        OnDestroy();
    }

    /// <summary>Replaces a delayed destruction that is still pending.</summary>
    public void LaterDestroy(float seconds, bool destroyViews)
    {
        CancelLaterDestroy();
        iT_laterDestroy = XLater.Do(() =>
        {
            iT_laterDestroy = 0;
            ToDestroy(destroyViews);
        }, seconds);
    }

    void CancelLaterDestroy()
    {
        if (iT_laterDestroy > 0) XLater.Cancel(iT_laterDestroy);
        iT_laterDestroy = 0;
    }

    T Insert<T>(int index, T view) where T : BaseView
    {
        bv_s.Insert(index, view);
        view.SetC(this);
        return view;
    }
}
