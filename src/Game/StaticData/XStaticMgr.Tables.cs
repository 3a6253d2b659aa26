/*
 * Holds one field for each design table and fills them all. Init calls LoadTables, which runs Load
 * once for each field; Load takes the file name from the attribute on the row class and passes it
 * to LoadTable. The getters in the other parts of the class read these fields and treat null as an
 * empty table. RowTypes finds the row classes by reflection over the public fields, so a new table
 * needs a public field here as well as a line in LoadTables. Without that line the field compiles
 * but stays null, and its getters find nothing.
 */
namespace Convoy.Game;

public sealed partial class XStaticMgr
{
    // Null until Init, and stays null if the file is missing. DataTool writes one table file for each of these fields.
    public ConfigTableBase<ExampleTable>? examples;
    public ConfigTableBase<SattributeTable>? sattributeTable;
    /// <summary>
    /// Keyed by scene and attribute, joined as "scene_attribute"; the same attribute can thus have
    /// a row in each scene.
    /// </summary>
    public ConfigTableBase<SattributeSceneTable>? sattributesceneTable;
    public ConfigTableBase<SBingZhongTable>? sbingzhongTable;
    public ConfigTableBase<SZaiJuTable>? szaijuTable;
    public ConfigTableBase<SItemTable>? sitemTable;
    public ConfigTableBase<SItemlvTable>? sitemlvTable;
    public ConfigTableBase<SZiDanTable>? zidanS;
    public ConfigTableBase<SLevelTable>? lvTable;
    public ConfigTableBase<SChapterTable>? chapterTable;
    public ConfigTableBase<SStageTable>? stageTable;
    /// <summary>
    /// Keyed "chapter_stage_section": section 3 of stage 2 in chapter 1 is "1_2_3". The stage's
    /// section_num says how many sections to expect.
    /// </summary>
    public ConfigTableBase<SSectionTable>? sectionTable;
    public ConfigTableBase<SBingZhonglvTable>? sbingzhonglvTable;
    public ConfigTableBase<STaskTypeTable>? taskTypeTable;
    /// <summary>
    /// Keyed "chain_index", so the tasks of a chain are reached by counting the index.
    /// </summary>
    public ConfigTableBase<STaskTable>? taskTable;
    public ConfigTableBase<SJianZhulvTable>? jianzhulvTable;
    public ConfigTableBase<SJianZhuTable>? jianzhuTable;
    /// <summary>
    /// Keyed by building and level like jianzhulvTable, yet a table of its own, so either can lack
    /// a level that the other has.
    /// </summary>
    public ConfigTableBase<SJianZhuResTable>? jianzhuResTable;
    public ConfigTableBase<SRouGeTable>? rouGeTable;
    public ConfigTableBase<SRouGeLvTable>? rouGeLvTable;
    public ConfigTableBase<SZaiJulvTable>? szaijulvTable;
    public ConfigTableBase<SLangugeImageTable>? slangugeimageTable;
    public ConfigTableBase<SLangugeTextTable>? slangugeTextTable;
    public ConfigTableBase<SShopTable>? shopTable;
    public ConfigTableBase<SShopBoxLvTable>? shopBoxLvTable;
    public ConfigTableBase<SShopLotterySetTable>? shopLotterySetTable;
    public ConfigTableBase<SShopCabinetsTable>? shopCabinetsTable;
    public ConfigTableBase<SShopCabinetGoodsTable>? shopCabinetgoodsTable;
    public ConfigTableBase<SDotTable>? dotTable;
    public ConfigTableBase<SDotlvTable>? dotlvTable;
    /// <summary>
    /// The order of the rows matters here: GetSPvpPointLv takes the first one that the points
    /// reach.
    /// </summary>
    public ConfigTableBase<SPvpLvTable>? pvplvTable;
    public ConfigTableBase<SPvpEnemyTable>? pvpenemyTable;
    public ConfigTableBase<SSignTable>? signTable;
    public ConfigTableBase<SCircleTable>? circleTable;
    public ConfigTableBase<SCirclelvTable>? circlelvTable;
    public ConfigTableBase<S4XEnemyTable>? x4xEnemyTable;
    public ConfigTableBase<S4XConfigTable>? x4xConfigTable;
    public ConfigTableBase<S4XRegionTable>? x4xRegionTable;
    public ConfigTableBase<S4XSectionTable>? x4xSectionTable;
    public ConfigTableBase<S4XOutpostTable>? x4xOutpostTable;
    public ConfigTableBase<SBasisTable>? basisTable;
    public ConfigTableBase<SBasisLvTable>? basislvTable;
    public ConfigTableBase<SEquipPosTable>? equipPosTable;
    public ConfigTableBase<SEquipPosLvTable>? equipPosLvTable;
    public ConfigTableBase<SEquipTable>? equipTable;
    public ConfigTableBase<SEquipSuitTable>? equipSuitTable;
    public ConfigTableBase<SEquipEntryTable>? equipEntryTable;
    public ConfigTableBase<SEquipAttrTable>? equipAttrTable;
    /// <summary>
    /// Keyed by attribute, quality and level; the same parts are also columns, which
    /// GetEquipAttrLvTableS filters on.
    /// </summary>
    public ConfigTableBase<SEquipAttrLvTable>? equipAttrLvTable;
    public ConfigTableBase<SEquipDeputyAttrTable>? equipDeputyAttrTable;
    public ConfigTableBase<SEquipDeputyAttrLvTable>? equipDeputyAttrLvTable;
    public ConfigTableBase<SPurchasesTable>? purchasesTable;
    /// <summary>
    /// The store's getters read this table, not purchasesTable. Its row class can be used as an
    /// SPurchasesTable, which is the type they return.
    /// </summary>
    public ConfigTableBase<SPurchasesAndroidTable>? purchasesAndroidTable;
    public ConfigTableBase<STalentTable>? talentTable;
    public ConfigTableBase<SEventAndroidTable>? eventAndroidTable;
    public ConfigTableBase<SEventIOSTable>? eventIOSTable;
    public ConfigTableBase<SCdkeyTable>? cdkeyTable;
    public ConfigTableBase<SActionGiftTable>? actionGifiTable;
    public ConfigTableBase<SZombieStageTable>? zombieStageTable;
    public ConfigTableBase<SZombieEntryTable>? zombieEntryTable;
    public ConfigTableBase<SZombieWeekTable>? zombieWeekTable;
    public ConfigTableBase<SZombieRankAwardTable>? zombieRankAwardTable;
    public ConfigTableBase<SZombieEnemyTable>? zombieEnemyTable;

    /// <summary>The record classes of all table files.</summary>
    public static IEnumerable<Type> RowTypes =>
        from table in typeof(XStaticMgr).GetFields()
        where table.FieldType.IsGenericType && table.FieldType.GetGenericTypeDefinition() == typeof(ConfigTableBase<>)
        select table.FieldType.GenericTypeArguments[0];

    /// <summary>
    /// Each call assigns its field even when the file cannot be loaded; the field is then null and
    /// the next call goes on. The compiler infers the row class from the field, so a line cannot
    /// load the rows of another class into it. The order of the lines does not decide which file is
    /// read.
    /// </summary>
    void LoadTables()
    {
        Load(out examples);
        Load(out sattributeTable);
        Load(out sattributesceneTable);
        Load(out sbingzhongTable);
        Load(out szaijuTable);
        Load(out sitemTable);
        Load(out sitemlvTable);
        Load(out zidanS);
        Load(out lvTable);
        Load(out chapterTable);
        Load(out stageTable);
        Load(out sectionTable);
        Load(out sbingzhonglvTable);
        Load(out taskTypeTable);
        Load(out taskTable);
        Load(out jianzhulvTable);
        Load(out jianzhuTable);
        Load(out jianzhuResTable);
        Load(out rouGeTable);
        Load(out rouGeLvTable);
        Load(out szaijulvTable);
        Load(out slangugeimageTable);
        Load(out slangugeTextTable);
        Load(out shopTable);
        Load(out shopBoxLvTable);
        Load(out shopLotterySetTable);
        Load(out shopCabinetsTable);
        Load(out shopCabinetgoodsTable);
        Load(out dotTable);
        Load(out dotlvTable);
        Load(out pvplvTable);
        Load(out pvpenemyTable);
        Load(out signTable);
        Load(out circleTable);
        Load(out circlelvTable);
        Load(out x4xEnemyTable);
        Load(out x4xConfigTable);
        Load(out x4xRegionTable);
        Load(out x4xSectionTable);
        Load(out x4xOutpostTable);
        Load(out basisTable);
        Load(out basislvTable);
        Load(out equipPosTable);
        Load(out equipPosLvTable);
        Load(out equipTable);
        Load(out equipSuitTable);
        Load(out equipEntryTable);
        Load(out equipAttrTable);
        Load(out equipAttrLvTable);
        Load(out equipDeputyAttrTable);
        Load(out equipDeputyAttrLvTable);
        Load(out purchasesTable);
        Load(out purchasesAndroidTable);
        Load(out talentTable);
        Load(out eventAndroidTable);
        Load(out eventIOSTable);
        Load(out cdkeyTable);
        Load(out actionGifiTable);
        Load(out zombieStageTable);
        Load(out zombieEntryTable);
        Load(out zombieWeekTable);
        Load(out zombieRankAwardTable);
        Load(out zombieEnemyTable);
    }

    /// <summary>
    /// The row class alone selects the file, so two fields with the same row class would both load
    /// the same one. The out parameter lets T be inferred from the field; a return value would
    /// force each line in LoadTables to name its row class.
    /// </summary>
    static void Load<T>(out ConfigTableBase<T>? table) where T : class, ITableLoad, new() =>
        table = LoadTable<T>(TableFileAttribute.NameOf(typeof(T)));
}
