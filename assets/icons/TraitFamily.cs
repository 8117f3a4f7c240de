namespace Assets;

/// <summary>The tile's outline tells whom a trait touches.</summary>
public enum TraitFrame
{
    /// <summary>My own attack.</summary>
    Square,

    /// <summary>Me, when I am hit.</summary>
    Shield,

    /// <summary>My whole team.</summary>
    Round,

    /// <summary>The foe, afterwards: a dark field with a coloured rim.</summary>
    Dark,
}

/// <summary>The colour tells what a trait does. Light is the tile's first row; Low and Deep shade the picture's edge towards the light and away from it.</summary>
public sealed record TraitFamily(string Name, TraitFrame Frame, uint Light, uint Fill, uint Low, uint Deep)
{
    public static readonly TraitFamily[] All =
    [
        Solid("power",  TraitFrame.Square, Palette.Red, 2),
        Solid("blows",  TraitFrame.Square, Palette.Gold, 2),
        Solid("loot",   TraitFrame.Square, Palette.Wood, 1),
        Solid("shield", TraitFrame.Shield, Palette.Blue, 2),
        Solid("dodge",  TraitFrame.Shield, Palette.Steel, 2),
        Solid("heal",   TraitFrame.Round, Palette.Green, 2),
        new("team",     TraitFrame.Round, Palette.Cream[3], Palette.Cream[2], Palette.Cream[2], Palette.Cream[1]),
        Solid("life",   TraitFrame.Round, Palette.Rose, 2),
        Rimmed("bleed",  Palette.Red, 2, Palette.Ramp("3a1430")[0]),
        Rimmed("burn",   Palette.Gold, 2, Palette.Wood[0]),
        Rimmed("poison", Palette.Green, 3, Palette.Green[0]),
        Rimmed("stun",   Palette.Blue, 3, Palette.Ramp("1f2650")[0]),
        Rimmed("hex",    Palette.Violet, 3, Palette.Violet[0]),
        Rimmed("world",  Palette.Steel, 3, Palette.Ink[1]),
    ];

    public static TraitFamily Of(string name) => All.Single(family => family.Name == name);

    private static TraitFamily Solid(string name, TraitFrame frame, uint[] ramp, int fill) =>
        new(name, frame, ramp[fill + 1], ramp[fill], ramp[fill - 1], ramp[Math.Max(0, fill - 2)]);

    private static TraitFamily Rimmed(string name, uint[] ramp, int rim, uint field) =>
        new(name, TraitFrame.Dark, ramp[rim], ramp[rim], ramp[rim - 1], field);
}
