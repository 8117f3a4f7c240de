using Engine;

namespace Vostle;

/// <summary>The strip of maps, on a beam between the world and the interface.</summary>
[Content]
public static class MapStripTemplate
{
    private const int window_width = 188, frame_width = 50, height = 15;
    /// <summary>How much of a frame the light of the current map beyond the outposts covers at its brightest.</summary>
    private const float glow = 0.35f;

    public static void Register()
    {
        Templates.Register("hud/lower/map_strip", Strip);
        Templates.Register("map_frame", Frame);
    }

    private static SceneObject Strip()
    {
        var frames = Rectangle.Middle(0, height);
        var cursor = new Rectangle { Anchored = new(0, 9), Fit = Fit.Both };
        var (number, best, next, best_tip, next_tip) = (Text.Ringed(), Words(), Words(), new TappedTip(), new TappedTip());
        best_tip.Init("Your furthest map");
        // They glitter in a pause, too: the guide tells of them in one.
        var sparkles = new AnimatedImage { frames = Sprites.Frames("gui_atlas", "map_sparkles"), fps = 8, use_unscaled_time = true };
        return new("")
        {
            Rectangle.At(0, 169, 270, 22), Skin.Beam(),
            new MapView
            {
                map_frame_fab = Templates.Get("map_frame"), frame_container = frames, cursor = cursor, cursor_sparkles = sparkles,
                map_idx_text = number, highest_map_idx_text = best, highest_outpost_idx_text = next, highest_outpost_tip = next_tip,
            },
            new BiomeImage("overhang").At(0, 0, 270, 7, "overhang"),
            new SceneObject("window")
            {
                Rectangle.At(40, 3, window_width + 2, height + 2), Skin.Fill(Tone.Outline),
                new SceneObject("view")
                {
                    new Rectangle { SizeOffset = new(window_width, height), Clips = true }, Beyond(-100), Beyond(-50), new SceneObject("frames") { frames },
                },
            },
            Skin.Of("map_cursor").At(109, 2, 52, 19),
            number.At(110, 3, 50, 17),
            new SceneObject("cursor")
            {
                cursor, Skin.Of("map_pointer"), new SceneObject("sparkles", active: false) { new Rectangle { Fit = Fit.Both }, new Image(), sparkles },
            },
            Plaque(4, best, best_tip), Plaque(233, next, next_tip),
        };
    }

    /// <summary>A dark frame that fills the strip before the first and after the last map.</summary>
    private static SceneObject Beyond(int x) => new("beyond")
    {
        Rectangle.Middle(frame_width, height, x), new BiomeImage("map_frame") { Color = MapFrameLight.Far },
    };

    private static SceneObject Plaque(int x, Label words, TappedTip tip)
    {
        var plaque = Skin.Plaque();
        plaque.TakesTouches = true;
        return new("plaque") { Rectangle.At(x, 3, 33, 17), plaque, tip, words.At(6, 1, 21, 15) };
    }

    /// <summary>"Best: 12" in two lines: its place is only as wide as the longer word.</summary>
    private static Label Words()
    {
        var label = Text.Caption("", Align.Centre, Tone.Bright);
        label.Wraps = true;
        return label;
    }

    private static SceneObject Frame()
    {
        var bg = new Image { Color = Tone.Bright with { A = 0 } };
        return new("")
        {
            Rectangle.Middle(frame_width, height), new BiomeImage("map_frame"),
            new MapFrame { outpost_spr = Skin.Sprite("icon_outpost"), boss_spr = Skin.Sprite("icon_boss"), travel_spr = Skin.Sprite("icon_star"), bg = bg },
            new MapFrameLight(), new SceneObject("glow") { Rectangle.Fill(), new Group { Alpha = glow }, bg.Fill() },
        };
    }
}
