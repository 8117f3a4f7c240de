namespace Assets;

using static Material;

/// <summary>This monster changes its colours when it is fused. Epic kinds and rarer ones do.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FusesAttribute : Attribute;

/// <summary>How fused monsters differ: first in what they wear or carry, later in their whole body.</summary>
public static class FusedLooks
{
    /// <summary>Fusion levels that bring a new look; it stays until the next of them.</summary>
    public static readonly int[] Levels = [1, 3];

    private static readonly Dictionary<Material, Material> nobler = new()
    {
        [Olive]  = Crimson, [Fur]   = Crimson, [Gray]    = Black,  [Slate] = Aqua,   [Steel] = Gold,    [Iron]    = Gold,
        [Gold]   = White,   [Lime]  = Aqua,    [Fire]    = Aqua,   [Wood]  = Black,  [Shadow] = Crimson, [Leather] = Gold,
        [Red]    = Purple,  [Blue]  = Crimson, [Green]   = Blue,   [White] = Gold,   [Demon] = Black,   [Crimson] = Shadow,
        [Rot]    = Purple,  [Aqua]  = Purple,  [Pink]    = Gold,   [Purple] = Red,   [Orange] = Red,    [Black]   = Crimson,
        [Snow]   = Pink,    [Ice]   = Gold,    [Bone]    = Gold,
    };

    /// <summary>The colours to exchange for a look. Faces and hands of people keep theirs.</summary>
    public static IReadOnlyDictionary<Material, Material> Dyes(Sculpture plain, int level)
    {
        var dyed = plain.Materials.Where(nobler.ContainsKey).Take(2).ToList();
        if (level == Levels[0] && dyed.Count > 1) dyed.RemoveAt(0);
        return dyed.ToDictionary(material => material, material => nobler[material]);
    }
}
