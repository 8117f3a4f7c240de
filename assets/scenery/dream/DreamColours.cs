using Engine;

namespace Assets;

public static class DreamColours
{
    public static readonly uint[] Sky = Palette.Ramp("4a3478 6f4a90 9a64a0 c886a8 eaaeaa f8d2b4 fff0cc"),
        Stone = Palette.Ramp("2c2252 453670 65528c 8c78a4 bca8ba e6d8cc"),
        Flesh = Palette.Ramp("3c1440 6e1f50 a83a5c d8686a f29c86 fccca4 fff0cc"),
        Moss = Palette.Ramp("14284c 1c4560 2c6a70 48947c 84bc8a c8e0a4"),
        Bone = Palette.Ramp("5a3c60 8c688a b88c98 d8b0a8 ecd0c0");

    public static readonly uint TealEye = Picture.Pixel(0x3f8d9c), VioletEye = Picture.Pixel(0x7b4bb0), RedEye = Picture.Pixel(0xd6464c), GoldEye = Picture.Pixel(0xe79a2b);

    public static uint[] InFog(this uint[] shades, float fog) => shades.Towards(Sky[5], fog);

    /// <summary>A dark ring, a cream ball, one colour for the iris. It looks sideways by a part of its radius.</summary>
    public static void Eye(this Painting picture, float x, float y, float radius, uint iris, float look = -.25f)
    {
        float gaze = x + radius * look;
        picture.Disc(x, y, radius + 1, radius * .86f + 1, Flesh[0]);
        picture.Disc(x, y, radius, radius * .86f, Picture.Pixel(0xfff0dc));
        picture.Disc(gaze, y + radius * .1f, radius * .56f, radius * .6f, iris);
        picture.Disc(gaze, y + radius * .1f, radius * .28f, radius * .36f, Palette.Outline);
        picture[(int)(gaze - radius * .3f), (int)(y - radius * .3f)] = Picture.Pixel(0xfff8e4);
    }
}
