/*
 * Validates sections one by one, then follows each region's chain of sections from its first to
 * its last. Rules shared with the campaign are not repeated: a section is copied into an
 * SSectionTable and handed to the other checks, whose reports are redirected to the real row.
 */
namespace Convoy.DataTool;

/// <summary>The battle for a region has a scene and a chain of sections that ends, and each section meets the campaign's rules.</summary>
sealed class RegionsCanBeFoughtFor : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var section in tables.Rows<S4XSectionTable>())
        {
            if (!tables.Maps.ContainsKey(section.map_file)) report(section, $"there is no map '{section.map_file}'");
            if (section.next > 0 && tables.Find<S4XSectionTable>(section.next) == null)
                report(section, $"the next section {section.next} has no row");
            // The copy isn't a row of any table, so the callback drops the row it is given and
            // reports the original section.
            PerkPicksNeverRunDry.Run(tables, AsCampaignSection(section), (_, text) => report(section, text));
        }

        foreach (var region in tables.Rows<S4XRegionTable>())
        {
            if (region.difficulty < 1 || region.difficulty > XGameTexts.k_map_difficulty.Length)
                report(region, "difficulty must be from 1 to 5");
            // A missing template gives null, which also differs from 1 and is reported.
            if (Resources.Template($"scenes/{region.scene}")?.GetAllBelow<XGameMono>(inactiveToo: true).Count != 1)
                report(region, $"'{region.scene}' is not a battle scene");

            // The walk stops at an id without a row or at a section already in the chain, so it
            // ends even on a cycle. With 1 → 2 → 3 → 2 the chain is 1, 2, 3, and the last one's
            // next is found in it.
            List<S4XSectionTable> chain = [];
            for (var section = Section(region.section); section != null && !chain.Contains(section); section = Section(section.next))
                chain.Add(section);
            if (chain is [.., var last] && chain.Contains(Section(last.next)!)) report(region, "its sections form a cycle");
            else if (chain.Count != region.section_num)
                report(region, $"section_num is {region.section_num}, but it has {chain.Count} sections");

            foreach (var (i, section) in chain.Index())
            {
                // Index counts from 0 and show_num from 1.
                if (section.show_num != i + 1) report(section, $"show_num must be {i + 1}, its position in the battle for region {region.id}");
                // A missing map was already reported in the first loop.
                if (tables.Maps.TryGetValue(section.map_file, out var map))
                    BattlesHaveAllTheirRows.Run(tables, AsCampaignSection(section), map, region.scene, (_, text) => report(section, text));
            }
        }

        S4XSectionTable? Section(int id) => tables.Find<S4XSectionTable>(id);
    }

    /// <summary>Copies the columns that both tables have.</summary>
    static SSectionTable AsCampaignSection(S4XSectionTable section)
    {
        var copy = new SSectionTable { id = $"{section.id}" };
        // Fields are matched by name, and those without a counterpart are skipped. The id is left
        // out because it was converted to a string above.
        foreach (var column in typeof(S4XSectionTable).GetFields().Where(column => column.Name != nameof(section.id)))
            typeof(SSectionTable).GetField(column.Name)?.SetValue(copy, column.GetValue(section));
        return copy;
    }
}
