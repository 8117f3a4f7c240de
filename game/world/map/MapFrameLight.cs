using Engine;

namespace Vostle;

/// <summary>Colours a map on the strip: the current one is the brightest, and those ahead are darker than those behind.</summary>
public sealed class MapFrameLight : Component, ILate
{
    public static readonly Rgba Far = Rgba.Hex(0x5c5560);

    private static readonly Rgba past = Rgba.Hex(0xb8b0b4), ahead = Rgba.Hex(0x857d88);

    public void Late(float dt) => Get<Image>()!.Color = Get<Rectangle>()!.X switch { < 0 => past, > 0 => ahead, _ => Rgba.White };
}
