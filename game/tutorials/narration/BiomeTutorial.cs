namespace Vostle;

/// <summary>A remark about those who live in a land, when it is first entered. Its time grows with the number of words.</summary>
public abstract class BiomeTutorial(string biome_prefix, string message) : Remark(biome_prefix, message, 0.4 * message.Split(' ').Length)
{
    private WorldChunk? seen;
    private bool is_here;

    protected override bool IsTime()
    {
        if (Map is not { } map) return false;
        if (map != seen) (seen, is_here) = (map, map.GetBiome().ToString().StartsWith(name, StringComparison.Ordinal));
        return is_here;
    }
}

public sealed class CityTutorial() : BiomeTutorial(
    "CITY",
    "The Humans are a tribe of noble and civilized humanoids, but they're led by an absolute oaf who never took the threat of the Darkness seriously. "
    + "How shortsighted of him...");

public sealed class SwampTutorial() : BiomeTutorial(
    "SWAMP",
    "You make this look easy! "
    + "I would suggest unlocking Barracks level 3 and trying to capture a Legendary Nymph in the City before conquering the next outpost.");

public sealed class UnderworldTutorial() : BiomeTutorial(
    "UNDERWORLD",
    "The Undead are the most ruthless of the 4 tribes, and hold the most territory. Not a single soul has seen their leader and lived to tell the tale.");
