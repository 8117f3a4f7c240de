using Engine;

namespace Vostle;

/// <summary>What is written in the sky, below the buttons and beside the column of icons: the potions at work, then messages about the map.</summary>
[Content]
public static class SkyTemplate
{
    private const int width = 142;

    public static void Register()
    {
        Templates.Register("hud/upper/sky", static () => new("")
        {
            Rectangle.At(106, 53, width, 60), new Column { Spacing = 1 },
            new SceneObject("status_effects")
            {
                new Rectangle { Fit = Fit.Both }, new Row { Spacing = 1 },
                new GlobalStatusEffectsView
                {
                    sprite_view_item_fab = Templates.Get("status_effect_item"), text_view_item_fab = Templates.Get("status_effect_text"),
                },
            },
            new SceneObject("messages")
            {
                new Rectangle { Fit = Fit.Both }, new Column { Spacing = 2 },
                // News from the left would slide over the words beside the icons.
                new SystemMessages { system_message_line_fab = Templates.Get("world/system_message"), spawn_side = Direction.RIGHT },
            },
        });
        Templates.Register("world/system_message", static () => new("")
        {
            Rectangle.At(0, 0, width, 35), new Group { TakesTouches = false },
            new SceneObject("plate") { Rectangle.Fill(), Skin.WorldPlate(), Text.Lines(color: Tone.Main).Fill(6, 3, 6, 3, "text") },
        });
    }
}
