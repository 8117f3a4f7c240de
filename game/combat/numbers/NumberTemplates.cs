/*
 * Builds the scene trees for health bars, status icons, fight numbers and announcements, and
 * registers them under the names by which they are made. Each builder creates the parts that a
 * component has to change later, then puts the same instances both into the tree and into the
 * component's fields. A part left out of either place would be shown but never updated, or updated
 * but never shown.
 */
using Engine;

namespace Vostle;

/// <summary>What floats above a monster: its health, the effects that it suffers from, and the numbers of the fight.</summary>
[Content]
public static class NumberTemplates
{
    /// <summary>
    /// DamageView and HPBar reckon with icons of this height in constants of their own, so the
    /// values have to agree.
    /// </summary>
    private const float icon_size = 14;
    /// <summary>
    /// DamageView goes through this many children of its icon container by index, so fewer would
    /// make it fail.
    /// </summary>
    private const int most_trait_icons = 3;

    private static readonly Rgba health = Rgba.Hex(0x7cc950), lost = Rgba.Hex(0xfff3dc);

    public static void Register()
    {
        Templates.Register("world/hp_bar", HPBarTree);
        Templates.Register("world/status_icon", () => new("") { Rectangle.At(0, 0, icon_size, icon_size), new Image() });
        Templates.Register("world/damage_text", DamageTextTree);
        Templates.Register("world/announce_text", AnnounceTextTree);
    }

    /// <summary>The text's lower edge lies just above the coin that it belongs to.</summary>
    private static SceneObject AnnounceTextTree() => new("")
    {
        new Rectangle { Pivot = new(0.5f, -0.3f), SizeOffset = new(80, 10) }, Text.Ringed(), new DamageTextCharacter(),
    };

    private static SceneObject HPBarTree()
    {
        var (stand, frame, fill, trail) = (Rectangle.Middle(24, 4), new Group(), Rectangle.Fill(), Rectangle.Fill());
        var colour = Skin.Fill(health);
        // The pivot at the lower edge keeps the signs standing just above the bar when HPBar
        // shrinks their container. HPBar.Top counts on the same gap of 3.
        var icons = new SceneObject("icons")
        {
            new Rectangle { Pivot = new(0.5f, 0), Anchored = new(0, 3), SizeOffset = new(60, icon_size) }, new Row { Align = Align.Bottom },
        };
        // The icons stand outside the frame, since HPBar hides the frame of an unhurt monster
        // while its signs must stay visible. The trail comes before the fill, so that only the
        // health just lost shows beyond it.
        return new("")
        {
            Rectangle.Middle(24, 4),
            new HPBar
            {
                stand = stand, fill = fill, health = colour, trail = trail, frame = frame,
                status_icon_fab = Templates.Get("world/status_icon"), status_icon_container = icons,
            },
            new SceneObject("stand")
            {
                stand,
                new SceneObject("frame")
                {
                    Rectangle.Fill(), frame, Skin.Fill(Tone.Outline),
                    new SceneObject("inside")
                    {
                        Rectangle.Fill(1, 1, 1, 1),
                        new SceneObject("trail") { trail, Skin.Fill(lost) }, new SceneObject("fill") { fill, colour },
                    },
                },
                icons,
            },
        };
    }

    private static SceneObject DamageTextTree()
    {
        // This group is apart from the root's: the root fades with time, while DamageView sets
        // this one by height, and neither overwrites the other.
        var (text, stand, paleness) = (Text.Ringed(), Rectangle.Middle(60, 10), new Group());
        // The icons and the text have a group each, so that Hush can hide the icons and leave the
        // text readable.
        var icons = new SceneObject("icons") { Rectangle.Middle(0, 0), new Group() };
        for (int i = 0; i < most_trait_icons; i++)
        {
            var icon = new Image();
            icons.Add(new SceneObject("icon") { Rectangle.Middle(icon_size, icon_size), icon, new SimpleTraitIcon { icon = icon } });
        }
        return new("")
        {
            Rectangle.Middle(60, 10), new Group(), new DamageView { text = text, trait_icon_container = icons, stand = stand, paleness = paleness },
            new SceneObject("stand") { stand, paleness, icons, new SceneObject("text") { Rectangle.Middle(60, 10), new Group(), text } },
        };
    }
}
