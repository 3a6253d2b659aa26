namespace Convoy.Game;

/// <summary>One line of a list of attributes. A tap explains it until the next press anywhere.</summary>
public sealed class XItemAttrUi : Component
{
    /// <summary>Turns an attribute's key into the language key of its explanation.</summary>
    const string k_hint = "_hint";

    Action? click_cb;

    public ItemAttrUi ui { get; private set; }

    /// <summary>An empty name or value leaves the row blank.</summary>
    /// <param name="id">The troop, item or vehicle, or empty.</param>
    public void Init(string name, string key, string value, string id, Action? click_cb, string change)
    {
        Connect();
        bool isFilled = name != "" && value != "";
        this.click_cb = click_cb;
        ui.btn.Node.Active = ui.icon.Node.Active = isFilled;
        ui.desc_text.Content = ui.name_text.Content = isFilled ? name : "";
        ui.num_text.Content = isFilled ? value : "";
        if (ui.next_text != null) ui.next_text.Content = isFilled ? change : "";
        if (!isFilled) return;
        ui.hint_text.Content = XLanguage.GetText(key + k_hint);
        XUIManager.ShowIcon(ui.icon, XGameConsts.k_shuxings + key);
        if (key.Contains(XStaticTypeS.k_attr_type_shanghai) && Projectile(id) is { } shot)
            XUIManager.ShowIcon(ui.icon, $"{XGameConsts.k_shuxings}{key}_{shot.type}");
    }

    /// <summary>Nothing to do: the press that opens another row's box has closed this one.</summary>
    public void CloseDesc() { }

    protected override void Update()
    {
        if (XTouch.GetMouseButtonAny() && ui != null) ui.desc_go.Active = false;
    }

    /// <summary>Not in Awake: rows are also made and filled on pages that are hidden.</summary>
    void Connect()
    {
        if (ui != null) return;
        ui = Node.Need<ItemAttrUi>();
        XTouch.OnClick(ui.btn, _ =>
        {
            click_cb?.Invoke();
            ui.desc_go.Active = true;
        });
    }

    static SZiDanTable? Projectile(string id)
    {
        var tables = XStaticMgr.instance;
        return tables.GetZiDan(tables.GetSattributeTabl(id)?.zidan_id ?? tables.GetSitemTable(id)?.zidanID);
    }
}
