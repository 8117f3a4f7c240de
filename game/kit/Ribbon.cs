using Engine;

namespace Vostle;

/// <summary>A heading on a ribbon, 17 high, whose tails hang out 10 at both sides.</summary>
public sealed class Ribbon : Component
{
    private Image[] tails;
    private Image face;

    public Label label;

    /// <summary>Gives the ribbon the colour of a rarity.</summary>
    public CharacterRarity Rarity { set => Color = Skin.NameOf(value); }

    /// <summary>The colour of the ribbon: a rarity's name, or "green".</summary>
    public string Color
    {
        set
        {
            face.Sprite = Skin.Sprite("ribbon_" + value);
            foreach (var tail in tails) tail.Sprite = Skin.Sprite("ribbon_tail_" + value);
        }
    }

    /// <summary>The heading of a dialog or a sheet.</summary>
    public static Ribbon Heading(Piece text) => Make(CharacterRarity.MASTER, text);

    /// <summary>A ribbon in the colour of a rarity.</summary>
    public static Ribbon Make(CharacterRarity rarity, Piece text)
    {
        var ribbon = new Ribbon { label = (Label)text.Part, face = new(), tails = [new(), new()] };
        ribbon.Rarity = rarity;
        _ = new SceneObject("heading")
        {
            ribbon,
            Tail(ribbon.tails[0], side: 0), Tail(ribbon.tails[1], side: 1),
            ribbon.face.Fill(), ribbon.label.Fill(bottom: 1),
        };
        return ribbon;
    }

    private static SceneObject Tail(Image image, int side)
    {
        var tail = new SceneObject("tail")
        {
            new Rectangle { AnchorMin = new(side, 1), AnchorMax = new(side, 1), Anchored = new(side == 0 ? -2 : 2, -12), SizeOffset = new(16, 14) },
            image,
        };
        if (side == 1) tail.ScaleX = -1;
        return tail;
    }
}
