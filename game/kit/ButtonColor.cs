using Engine;

namespace Vostle;

/// <summary>The colours of buttons. Each says what a press does: see <see cref="Buttons"/>.</summary>
public enum ButtonColor
{
    GREEN,
    GOLD,
    BLUE,
    RED,
    PLUM,
    VIOLET,
}

public static class ButtonColors
{
    private static readonly Rgba grey = Rgba.Hex(0x31222f);

    private static readonly Rgba[] rings =
        [Rgba.Hex(0x163f3c), Rgba.Hex(0x6b3320), Rgba.Hex(0x233062), Rgba.Hex(0x54183a), Rgba.Hex(0x3a2339), Rgba.Hex(0x2f1f55)];

    /// <summary>The colour of the rings around letters on a button, which could not be read without them.</summary>
    public static Rgba Ring(this ButtonColor color, bool is_disabled = false) => is_disabled ? grey : rings[(int)color];
}
