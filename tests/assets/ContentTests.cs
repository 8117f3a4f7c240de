/*
 * Checks that enum names have matching art. A set of shelf and name pairs, gathered once from the
 * baker's sources, is shared by the tests, which turn each enum name into a picture name and look
 * it up.
 */
using Assets;
using Vostle;

namespace Tests;

/// <summary>Whatever the game's tables name has its picture.</summary>
public class ContentTests
{
    private static readonly HashSet<(string Shelf, string Name)> drawn = [.. Baker.Sources().SelectMany(source => source.All()).Select(art => (art.Shelf, art.Name))];

    [Fact]
    public void EveryTraitHasItsIcon() => AreDrawn<TraitID>("gui_atlas", name => name);

    [Fact]
    public void EveryItemHasItsPicture() => AreDrawn<ItemType>("characters_atlas", name => name);

    [Fact]
    public void EveryBuildingHasItsPicture() => AreDrawn<BuildingID>("gui_atlas", name => "building_" + name);

    [Fact]
    public void EveryEventWorldHasItsSplash()
    {
        foreach (var world in Enum.GetValues<WorldID>().Except([WorldID.NONE, WorldID.REGULAR, WorldID.TOWER]))
            Assert.Contains(("aether_splashes", world.ToString().ToLowerInvariant()), drawn);
    }

    private static void AreDrawn<T>(string shelf, Func<string, string> picture) where T : struct, Enum
    {
        // Names are lowered before the prefix is added, so the set must hold lower-case names;
        // NONE stands for no picture.
        foreach (string name in Enum.GetNames<T>().Where(name => name != "NONE")) Assert.Contains((shelf, picture(name.ToLowerInvariant())), drawn);
    }
}
