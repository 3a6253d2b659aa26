namespace Convoy.Game;

/// <summary>One slot of the field cabinet.</summary>
public sealed class ShopCabinets : IRecordPart
{
    public string id = XTools.CreateRandomCode(XShop.k_uid_length);
    public string cabinetsid = "";                      // SShopCabinetGoodsTable
    public int state;                                   // 1 once it was taken

    public void Fields(RecordText text)
    {
        text.Field(ref id);
        text.Field(ref cabinetsid);
        text.Field(ref state);
    }
}
