/*
 * Holds the colour ramps shared by the carnival pictures, which pick from them by fixed step.
 */
namespace Assets;

public static class CarnivalColours
{
    /// <summary>
    /// Lengths differ, so check the users before shortening one: the wheel reads Sky[5], and Cream
    /// ends at step 3.
    /// </summary>
    public static readonly uint[] Sky = Palette.Ramp("1b1644 2b1e5c 442a74 6a3d88 9c5690 d2748a f4a57e"),
        Cloud = Palette.Ramp("3d2a6c 5f3f84 94589a"),
        Red = Palette.Ramp("4a1440 861f4a c23a4c ee6e50 ffb070"),
        Cream = Palette.Ramp("7d5a6c b98e86 ecc9a0 fff0cc"),
        Teal = Palette.Ramp("17304e 22566a 358884 6cc096 c4eab4"),
        Violet = Palette.Ramp("24184c 43297a 6a45a0 9a72c0 d0aede"),
        Wood = Palette.Ramp("2a1734 4a2640 74404a a56a50 d69c62"),
        Stone = Palette.Ramp("2c2550 443a6c 645a86 85799c aa9cb0 d6c8cc"),
        Grass = Palette.Ramp("18204a 22365c 33566a 4c7a74 7ca080 b4c890"),
        Tree = Palette.Ramp("2a2058 3a2c68 54407c 7a5690");
}
