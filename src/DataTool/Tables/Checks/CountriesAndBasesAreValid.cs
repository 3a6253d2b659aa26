/*
 * Checks the rows behind the territory map: first the AI countries, then the buildings, and last
 * the levels of the buildings. Speed-up and training time come from X4XBasis, so the limits apply
 * to the derived values and not to the raw columns.
 */
namespace Convoy.DataTool;

/// <summary>The AI countries and the base buildings of the territory map have the rows and ranges that its rules count on.</summary>
sealed class CountriesAndBasesAreValid : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var country in tables.Rows<S4XEnemyTable>())
        {
            if (country.id == XStaticIdS.k_4x_country_player) report(country, "this is the player's id");
            if (country.color.Length != 6 || !Colour.TryParse($"#{country.color}", out _)) report(country, "color must be six hex digits");
            if (country.fenbing is < 1 or > 100) report(country, "fenbing must be from 1 to 100");
        }

        // With no buildings at all, everything below is skipped, the level rows included.
        if (!tables.Rows<SBasisTable>().Any()) return;
        foreach (string id in X4X.k_bases)
            if (tables.Find<SBasisTable>(id) == null || tables.Find<SBasisLvTable>($"{id}_1") == null)
                report("data/tables/SBasisData.tsv(1)", $"building {id} needs a row here and one for level 1");

        // Holds the troops already claimed by a building. Add returns false for a second claim,
        // and hospitals are tested first so that their bing_id never enters the set.
        HashSet<string> trained = [];
        foreach (var building in tables.Rows<SBasisTable>())
        {
            if (X4XBasis.GetSpeedUpPer(building) is < 1 or > 99) report(building, "a speed-up must remove from 1 to 99 percent");
            if (!X4XBasis.IsHospital(building.id) && !trained.Add(building.bing_id)) report(building, "another barracks trains this troop");
        }

        foreach (var level in tables.Rows<SBasisLvTable>())
        {
            if (level.bing_num < 2) report(level, "bing_num must be at least 2");
            // The time depends on both rows, so a level whose building doesn't exist is passed
            // over here.
            if (tables.Find<SBasisTable>(level.basis_id) is { } building && X4XBasis.GetCurLvCd(building, level) <= 0)
                report(level, "cd_per leaves no time for a troop");
        }
    }
}
