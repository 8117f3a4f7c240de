using Engine;

namespace Vostle;

/// <summary>A heading on a ribbon, 17 high, whose tails hang out 10 at both sides.</summary>
public sealed class Ribbon : Component
{
    public Label label;

    /// <summary>On dialogs and sheets.</summary>
    public static Ribbon Heading(Piece text) => Make(CharacterRarity.MASTER, text);

    /// <summary>In the colour of a rarity.</summary>
    public static Ribbon Make(CharacterRarity rarity, Piece text)
    {
        string name = Skin.NameOf(rarity);
        var ribbon = new Ribbon { label = (Label)text.Part };
        _ = new SceneObject("heading")
        {
            ribbon,
            Tail(name, side: 0), Tail(name, side: 1),
            Skin.Of("ribbon_" + name).Fill(), ribbon.label.Fill(bottom: 1),
        };
        return ribbon;
    }

    private static SceneObject Tail(string rarity, int side)
    {
        var tail = new SceneObject("tail")
        {
            new Rectangle { AnchorMin = new(side, 1), AnchorMax = new(side, 1), Anchored = new(side == 0 ? -2 : 2, -12), SizeOffset = new(16, 14) },
            Skin.Of("ribbon_tail_" + rarity),
        };
        if (side == 1) tail.ScaleX = -1;
        return tail;
    }
}
