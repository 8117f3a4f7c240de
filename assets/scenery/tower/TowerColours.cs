/*
 * Builds the tower's palettes, darkest shade first. Painters index them by position, so shortening
 * or reordering a ramp affects them.
 */
namespace Assets;

public static class TowerColours
{
    public static readonly uint[] Stone = Palette.Ramp("201d3c 322f56 4a4870 66678a 8d92a8 c0c6c8"),
        Wood = Palette.Ramp("2b1a2e 4a2a38 6e3f44 94604c bf8a5a e6bd7c"),
        Runner = Palette.Ramp("42143a 701f42 9c3148 c04f4c e07f58"),
        Night = Palette.Ramp("171a48 23306a 35508c 5078a6 7aa6bc b4d2c6"),
        Armour = Palette.Ramp("2a2a4c 454c74 6f7ea0 a3b4c4 dce8e4");
}
