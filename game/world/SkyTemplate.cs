using Engine;

namespace Vostle;

/// <summary>What is written in the sky: news about the map in the column of the offers, and the potions at work between them and the buttons.</summary>
[Content]
public static class SkyTemplate
{
    private const int width = 100;

    public static void Register()
    {
        Templates.Register("hud/upper/news", static () => new("")
        {
            Rectangle.At(2, 22, width, SystemMessages.height), new SystemMessages { system_message_line_fab = Templates.Get("world/system_message") },
        });
        // They lie in front of the news, which swings beyond its place when it comes.
        Templates.Register("hud/upper/running_potions", static () => new("")
        {
            Rectangle.At(0, 0, 0, 0),
            new GlobalStatusEffectsView
            {
                sprite_view_item_fab = Templates.Get("status_effect_item"), text_view_item_fab = Templates.Get("status_effect_text"),
            },
        });
        Templates.Register("world/system_message", static () => new("")
        {
            Rectangle.At(0, 0, width, SystemMessages.height), new Group { TakesTouches = false },
            new SceneObject("plate")
            {
                Rectangle.Fill(), Skin.WorldPlate(), Text.Lines(color: Tone.Main).Fill(6, 3, 6, 3, "text"),
            },
        });
    }
}
