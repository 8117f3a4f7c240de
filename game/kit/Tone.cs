using Engine;

namespace Vostle;

/// <summary>The colours of texts and of plain fields.</summary>
public static class Tone
{
    public static readonly Rgba Main = Rgba.Hex(0xfff3dc), Quiet = Rgba.Hex(0xdcc3b8), Off = Rgba.Hex(0xa58590), Bright = Rgba.Hex(0xffd85e);

    /// <summary>Letters on paper: speech bubbles and stickers.</summary>
    public static readonly Rgba Ink = Rgba.Hex(0x281a2c), Sale = Rgba.Hex(0x98274a);

    /// <summary>Good news and bad news in a sentence.</summary>
    public static readonly Rgba Good = Rgba.Hex(0x7cc950), Bad = Rgba.Hex(0xf78557);

    private static readonly Rgba[] rarities = [Rgba.Hex(0xad7b8b), Rgba.Hex(0x72cbe2), Rgba.Hex(0xae7ad4), Rgba.Hex(0xffd04f), Rgba.Hex(0xf78557)];

    /// <summary>The colour of a rarity's name, and of what glitters for it.</summary>
    public static Rgba Of(CharacterRarity rarity) => rarity == CharacterRarity.NONE ? Quiet : rarities[(int)rarity];

    /// <summary>Plain fields on a panel: behind tabs, and under the numbers of a table in turns.</summary>
    public static readonly Rgba Sunk = Rgba.Hex(0x281a2c), Row = Rgba.Hex(0x513749), RowDark = Rgba.Hex(0x402b3d);

    /// <summary>The line around everything that can be touched or fought.</summary>
    public static readonly Rgba Outline = Rgba.Hex(0x1a1020);

    /// <summary>The shade over the game behind a dialog.</summary>
    public static readonly Rgba Dimmer = Outline with { A = 0.62f };
}
