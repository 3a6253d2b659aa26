namespace Convoy.Previews;

/// <summary>The round through the lobby before a battle: sign-in, patrol, tasks and store, wherever a badge calls.</summary>
sealed class LobbyRoutine(LobbyHand lobby)
{
    static XDataMgr Data => XDataMgr.instance;

    public void Run()
    {
        lobby.OpenTab(XMainUi.guanka);
        var camp = XMainStartUi.self!.ui;
        if (camp.rp_sign.ActiveInTree) lobby.TapAndSettle(camp.signBtn);
        if (camp.rp_xunluo.ActiveInTree) lobby.TapAndSettle(camp.xunluo_btn);
        if (camp.rp_task.ActiveInTree) ClaimTasks();
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_shop)) Shop();
    }

    void ClaimTasks()
    {
        lobby.TapAndSettle(XMainStartUi.self!.ui.task_btn);
        var tasks = XTaskUi.self!.ui;
        (Toggle, Node)[] tabs =
            [(tasks.ruchang_tog, tasks.rp_richang), (tasks.zhouchang_tog, tasks.rp_zhouchang), (tasks.lichengbei_tog, tasks.rp_lichengbei)];
        foreach (var (tab, badge) in tabs)
        {
            if (!badge.Active) continue;
            lobby.Tap(tab);
            while (Scenes.FindAll<XTaskItemUi>().FirstOrDefault(row => row.isdone && row.Node.ActiveInTree) is { } row)
                lobby.TapAndSettle(row.Node.Need<TaskItemUi>().lingqu_btn);
        }
        lobby.TapAndSettle(tasks.back_btn);
    }

    /// <summary>Takes the chapter packs, uses every key, looks through the cabinet, and spends diamonds on the better troop box.</summary>
    void Shop()
    {
        lobby.OpenTab(XMainUi.store);
        var store = XStoreUi.self!.ui;
        while (store.chapterBtn.Node.ActiveInTree) lobby.TapAndSettle(store.chapterBtn);
        foreach (var box in store.Node.GetAllBelow<StoreBoxUi>())
            while (box.keyBtn.Node.ActiveInTree && !box.keyText.Content.StartsWith("0/", StringComparison.Ordinal))
                lobby.TapAndSettle(box.keyBtn);
        foreach (var (index, cell) in store.Node.GetAllBelow<StoreCabinetItemUi>().Index())
            if (cell.btn.Interactable && IsWorthBuying(Data.shop!.cabinets.GetAt(index).Value.cabinetsid)) lobby.TapAndSettle(cell.btn);
        var shelf = store.suipianGo2.Need<StoreBoxUi>();
        var goods = XStaticMgr.instance.GetShopTable(XStaticIdS.k_shop_bing_suipian_goods2)!;
        while (shelf.diamondBtn.Node.ActiveInTree && Data.player!.diamond >= goods.cost) lobby.TapAndSettle(shelf.diamondBtn);
    }

    /// <summary>What is free, and for money what he can pay twice over: the rest of it is for the next levels.</summary>
    static bool IsWorthBuying(string id)
    {
        var goods = XStaticMgr.instance.GetShopCabinetGoodsTable(id)!;
        return goods.currency_type == XStaticTypeS.k_shop_free_type
            || goods.currency_type == XStaticTypeS.k_t_money && Data.player!.money >= 2 * goods.cost;
    }
}
