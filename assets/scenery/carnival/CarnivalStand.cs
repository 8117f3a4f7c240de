namespace Assets;

/// <summary>
/// The base of every booth, cart and tent: the evening haze at its distance, its foot and its bulbs.
/// All of them are placed by their centre, at the grass's upper edge, so what is lower than the foot stays empty.
/// </summary>
public sealed class CarnivalStand(int width, int up, float haze)
{
    public const float Near = .10f, Behind = .42f;

    private static readonly uint[] sky = CarnivalColours.Sky;

    public Painting Painting { get; } = new(width, 2 * up);
    public int Foot { get; } = up + 16;

    public uint Hazy(uint colour) => Palette.Mix(colour, sky[4], haze);

    public uint[] Hazy(uint[] colours) => colours.Towards(sky[4], haze);

    public void Bulb(int x, int y) => Bulb(Painting, x, y, haze);

    public static void Bulb(Painting picture, int x, int y, float haze)
    {
        uint glow = Palette.Mix(Palette.Gold[4], sky[5], haze * .6f), edge = Palette.Mix(Palette.Gold[2], sky[4], haze * .6f);
        picture.Stamp(x, y, "00/01", [glow, edge]);
    }
}
