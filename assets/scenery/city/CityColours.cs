namespace Assets;

public static class CityColours
{
    /// <summary>Its leaves are those of autumn.</summary>
    public static readonly Landscape Land = new()
    {
        Sky = Palette.Ramp("3f4f86 5a6aa0 7f86b4 a99fbd d3b3b4 f2c69f fbe0ad"),
        Cloud = Palette.Ramp("8b8db5 c7b4c0 f7dcc0"),
        Mountain = Palette.Ramp("6a719f 7f86ae 9a9abb b5abc0 e0c8bd"),
        Far = Palette.Ramp("4a5484 5d6793 7f7ea3 a596ae"),
        Middle = Palette.Ramp("2f3a63 3f5478 577a86 86a48d bccb97"),
        Leaf = Palette.Ramp("2b1c38 4c2745 7a3547 b1503f dd8242 f3b758 ffe28c"),
        Bark = Palette.Ramp("231c33 393049 5a4355 7d5a5c a67c67 d0a67c"),
        Grass = Palette.Ramp("2b3350 3d4968 566884 7c8da0 a6b1b3 d2d2c2"),
        Path = Palette.Ramp("4f4560 6f5f74 94808a b9a29c dcc7b2"),
    };

    public static readonly uint[] Brick = Palette.Ramp("3a2a4a 553f5c 735568 8f6c70 b08b84 d6b198"),
        Stone = Palette.Ramp("4f4560 6f5f74 94808a b9a29c dcc7b2 f3e4cc"),
        Boards = Palette.Ramp("20284a 2e4562 42677a 63908f 93b8a0 cfdcb4"),
        Iron = Palette.Ramp("231c38 3a3452 56506c 7d7a8c aaa9ac dcd8c8"),
        Paper = Palette.Ramp("8f6a63 c99f7d f0d3a0 fff0cc");
}
