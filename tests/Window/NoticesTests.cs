/*
 * Checks the package names in the build's dependency list against the notices file, so a newly
 * added package fails until it is mentioned there.
 */
using System.Text.Json;

namespace Convoy.Tests;

public sealed class NoticesTests
{
    [Fact]
    public void Every_package_that_the_game_ships_has_a_notice()
    {
        string[] noticed = File.ReadAllText(Path.Combine(DataFolder.Find()!, "..", "THIRD-PARTY-NOTICES.txt")).Split(',', ' ', '\r', '\n');
        using var dependencies = JsonDocument.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Convoy.deps.json")));
        var packages = dependencies.RootElement.GetProperty("libraries").EnumerateObject()
            .Where(library => library.Value.GetProperty("type").GetString() == "package")
            .Select(library => library.Name.Split('/')[0]).ToList();
        // Guards against an empty list, with which the next check would pass without comparing
        // anything.
        Assert.Contains("Raylib-cs", packages);
        Assert.Empty(packages.Except(noticed));
    }
}
