/*
 * Builds the underworld's palettes, darkest shade first, with four to seven shades each. Painters
 * pick shades by position, so changing a ramp's length or order affects them.
 */
namespace Assets;

public static class UnderworldColours
{
    public static readonly uint[] Sky = Palette.Ramp("2a1636 47203f 6e2b44 9c3c44 cb573f ee8345 fdbb62"),
        Far = Palette.Ramp("33203f 48294a 66354f 8b4650"),
        Rock = Palette.Ramp("1d1628 2f2136 46303f 65434b 8c5d56 b98566"),
        Ash = Palette.Ramp("2a2038 40304a 5c4860 7c6474 9c8488 c4aca0"),
        Bone = Palette.Ramp("4a3440 7d5f5e b0927c dcc49c f8ead0"),
        Lava = Palette.Ramp("6b2030 a8343a dc5a3c f8944a ffd06a fff3b8"),
        Iron = Palette.Ramp("17121f 2a2136 463a4c 6f6068 a08d84");
}
