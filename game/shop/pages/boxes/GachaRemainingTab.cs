using Engine;

namespace Vostle;

/// <summary>How many capsules of one rarity are left, or whether the monster that comes with the last one is still to be had.</summary>
public sealed class GachaRemainingTab : Component, IFrame
{
    /// <summary>The colour of each rarity.</summary>
    private static readonly Rgba[] colors = [Rgba.Hex(0x5b3852), Rgba.Hex(0x31579d), Rgba.Hex(0x50307f), Rgba.Hex(0xb0621f), Rgba.Hex(0x98274a)];

    public Label label;
    public Image tab;
    /// <summary>The bright line on its upper edge.</summary>
    public Image light;
    public Gachapon? gachapon;
    public CharacterRarity rarity;
    public bool is_bonus;

    public void Init(Gachapon gachapon, CharacterRarity rarity, bool is_bonus)
    {
        (this.gachapon, this.rarity, this.is_bonus) = (gachapon, rarity, is_bonus);
        (tab.Color, light.Color) = (colors[(int)rarity], Tone.Of(rarity));
        tab.Get<TappedTip>()!.Init(is_bonus ? $"With the last pull:\none more {rarity}" : $"Still inside: {rarity}");
        Frame(0);
    }

    public void Frame(float dt)
    {
        if (gachapon != null) label.SetNumber(is_bonus ? Math.Min(1, gachapon.GetNumPullsRemaining()) : gachapon.GetNumRemainingOfID((int)rarity));
    }
}
