using Engine;

namespace Vostle;

/// <summary>Ready-made surfaces with something on them.</summary>
public static class Plates
{
    /// <summary>A counter over the world, 14 high; the icon hangs out of the plate at its left.</summary>
    public static SceneObject Counter(Image icon, Label amount) => new()
    {
        Skin.WorldPlate().Fill(left: 5, top: 1),
        icon.In(0, 0, 10, 14),
        amount.Fill(14, 4, 5, 3),
    };

    public static SceneObject Tickets(Label amount) => Counter(Icon.Tickets, amount).Explain("Tickets buy monsters from behind the portal, and are won there");

    /// <summary>Adds a tip to a counter.</summary>
    public static SceneObject Explain(this SceneObject counter, string words)
    {
        var tip = new TappedTip();
        tip.Init(words, HorizontalAlignment.MIDDLE, VerticalAlignment.BOTTOM, default);
        return counter.With(new SceneObject("touch") { Rectangle.Fill(), new Image { Color = Rgba.Clear, TakesTouches = true }, tip });
    }

    /// <summary>The wooden frame with the plant that creeps over its upper corners.</summary>
    public static SceneObject Panel() => new("panel")
    {
        Skin.Panel(),
        new BiomeImage("plant_left").From(0, 1, 3, 3, 66, 11, "plant"),
        new BiomeImage("plant_right").From(1, 1, -3, 3, 66, 11, "plant"),
    };

    /// <summary>A panel with a ribbon over its upper edge and a button on its corner that closes it.</summary>
    public static SceneObject Dialog(Ribbon heading, QVButton? close = null) =>
        Panel().With(heading.From(0.5f, 1, 0, 7, 118, 17), close?.From(1, 1, -1, 5, 19, 19));

    /// <summary>A sunk place with a wooden rim for one thing, which stays 2 off the rim.</summary>
    public static SceneObject Slot(Image thing) => new("slot") { Skin.Well(), new SceneObject("thing") { new Rectangle { Fit = Fit.Both }, thing } };

    /// <summary>A sunk field with a blue i, for what one should know.</summary>
    public static SceneObject Note(Label text) => new("note") { Skin.Hollow(), Icon.Info.In(3, 3, 9, 11), text.Fill(14, 5, 5, 4) };
}
