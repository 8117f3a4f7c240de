namespace Assets;

public static class CoveColours
{
    /// <summary>From the light above to the depth.</summary>
    public static readonly uint[] Water = Palette.Ramp("dcf6da a6e8d4 70d0d0 48b0c8 348fba 2c70a4 2a568c");

    public static readonly uint[] Sand = Palette.Ramp("5b5a78 85807e b3a283 dcc494 f3e2b2"),
        Far = Palette.Ramp("2d5f94 3a76a6 4f90b6 74b0c4"),
        Wood = Palette.Ramp("2b3058 44425e 6a5a62 927766 bc9c74"),
        Sail = Palette.Ramp("4a5078 6c7292 9698a8 c4c0bc"),
        Rock = Palette.Ramp("2c3560 43507a 627492 8a9ba6 bcc6b8"),
        Rose = Palette.Ramp("4a2f64 7a4274 ac5c80 d6848a f4b49c"),
        Kelp = Palette.Ramp("1c4060 28605e 3f8466 74a866 b4c878"),
        Violet = Palette.Ramp("2e3468 4a4c86 6c6aa0 9890b8 c8bccc"),
        Iron = Palette.Ramp("222850 3f4a70 66788e 98a8aa d0d8c4");

    /// <summary>The farther off, the more of the water's blue.</summary>
    public static uint[] Under(this uint[] shades, float water) => shades.Towards(Water[4], water);
}
