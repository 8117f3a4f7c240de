/*
 * Registers two templates, the sign of a single slice and the whole wheel screen. Build makes the
 * disc, two rings of lamps, one place per slice and the hidden prize panel, and hands them to a
 * WheelOfWoe, which puts the signs into the places when it starts. On sets the lamps and places
 * around the middle. The counts in slices must equal the num_segments of WheelSlices.Make, in the
 * same order, or the signs leave the middle of their slices.
 */
using Engine;

namespace Vostle;

/// <summary>The wheel lies over the darkened game. Its prizes are painted on it.</summary>
[Content]
public static class WheelTemplate
{
    /// <summary>
    /// The counts in slices must add up to parts: 4 + 3 + 3 + 2 + 4 + 4 = 20. Two outer lamps fall
    /// to each part.
    /// </summary>
    private const int size = 248, parts = 20, num_lamps = 2 * parts, num_inner_lamps = 20;
    private const int lamp_radius = 113, inner_lamp_radius = 44, prize_radius = 75, below_prize = 14;

    /// <summary>How many parts each prize has.</summary>
    private static readonly int[] slices = [4, 3, 3, 2, 4, 4];

    public static void Register()
    {
        // Build fetches this template by its name, so both strings must agree.
        Templates.Register("slice_token", Token);
        Templates.Register("wheel_of_woe", Build);
    }

    private static SceneObject Build()
    {
        var spin = Buttons.Main("SPIN");
        var disc = new SceneObject("disc") { Rectangle.Middle(size, size), Skin.Of("wheel") };
        var wheel = new SceneObject("wheel") { Rectangle.Middle(size, size, 0, -6), new Group(), disc };
        var lamps = Lamps(disc, num_lamps, lamp_radius);
        var inner_lamps = Lamps(disc, num_inner_lamps, inner_lamp_radius);
        var places = new List<SceneObject>();
        var prize = Prize();
        float first = 0;
        // Here first is the number of parts before the slice, and half its own count leads to its
        // middle. The second slice has first 4 and count 3, so it lies at 5.5 / 20 = 0.275 of a
        // turn.
        foreach (int count in slices)
        {
            places.Add(new("place") { On((first + count / 2f) / parts, prize_radius, -below_prize) });
            first += count;
        }
        disc.With([.. places]);
        // WheelOfWoe fades in the wheel's Group, which takes the button and the heading along but
        // not the dark sheet. PrettyDestroy fades the outer Group, and with it the whole screen.
        return new("")
        {
            Rectangle.Fill(), new Group(),
            new WheelOfWoe
            {
                slice_token_fab = Templates.Get("slice_token"), content_container = wheel, disc = disc, slice_token_positions = places,
                spin_button = spin, prize = prize, perimeter_lights = lamps, inner_ring_lights = inner_lamps,
                wah_clip = AudioClips.Get("wah_clip"), beep_clip = AudioClips.Get("beep_clip"),
                boop_clip = AudioClips.Get("boop_clip"), fif_clip = AudioClips.Get("fif_clip"),
            },
            new SceneObject("dark") { Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true } },
            wheel.With(spin.At(96, 109, 56, 30), Ribbon.Heading("Your team has fallen").At(51, -30, 146, 17)),
            prize.Owner,
        };
    }

    /// <summary>The prize appears below the wheel, whose lamps all flash.</summary>
    private static WheelPrize Prize()
    {
        var (stage, picture, quantity, name, burst) = (new Image(), new Image(), Text.Figures(), Text.Title(align: Align.Centre), new SparkBurst());
        var prize = new WheelPrize
        {
            stage = stage, picture = picture, quantity_text = quantity, name_text = name, burst = burst, win_clip = AudioClips.Get("collect_clip"),
        };
        var panel = Plates.Panel().Named("prize").Hidden().With(
            new SceneObject("stage")
            {
                Rectangle.At(11, 11, 110, 62), Skin.Fill(Tone.Outline),
                new SceneObject("view")
                {
                    Rectangle.Fill(1, 1, 1, 1).Clipping(),
                    new SceneObject("discs") { new Rectangle { Fit = Fit.Both }, stage },
                    new SceneObject("rays")
                    {
                        new Rectangle { Fit = Fit.Both }, new Image(),
                        new AnimatedImage { frames = Sprites.Frames("gui_atlas", "sunburst"), fps = 8, use_unscaled_time = true },
                    },
                    Skin.Of("window_shadow").From(0.5f, 0, 0, 6, 60, 11, "shadow"),
                    new SceneObject("picture")
                    {
                        new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Anchored = new(0, 9), Fit = Fit.Both },
                        picture,
                    },
                },
            },
            quantity.At(125, 25, 96, 16), name.At(125, 47, 96, 9),
            Ribbon.Heading("You won").From(0.5f, 1, 0, 7, 84, 17),
            new SceneObject("burst") { Rectangle.Middle(0, 0), burst });
        // The wheel reaches down to -6 - 124 = -130 and this panel begins at -180 + 42 = -138,
        // which leaves a gap of 8.
        panel.Add(Rectangle.Middle(232, 84, 0, -180));
        // The component joins the panel itself, so prize.Owner, which Build places and Show
        // activates, is the panel.
        panel.Add(prize);
        return prize;
    }

    /// <summary>
    /// Each lamp is an unlit picture with a lit one added after it. The list holds the lit ones, so
    /// of 40 lamps index 10 stands a quarter turn from the top.
    /// </summary>
    private static List<Image> Lamps(SceneObject wheel, int count, float radius)
    {
        var lamps = new List<Image>();
        for (int i = 0; i < count; i++)
        {
            var lamp = Skin.Of("wheel_lamp_on");
            lamps.Add(lamp);
            // Without the cast, i / count would divide whole numbers and give 0 for each lamp.
            wheel.Add(new SceneObject("lamp") { On((float)i / count, radius), Skin.Of("wheel_lamp_off").In(0, 0, 0, 0, "off"), lamp.In(0, 0, 0, 0, "on") });
        }
        return lamps;
    }

    /// <summary>A point on a circle around the middle of the wheel, clockwise from the top.</summary>
    private static Rectangle On(float turn, float radius, float up = 0)
    {
        // Sine gives x and cosine y, so that 0 is the top. The second slice, with turn 0.275,
        // radius 75 and up -14, comes to x = 74 and y = -12 - 14 = -26.
        float angle = turn * MathF.Tau;
        return Rectangle.Middle(0, 0, MathF.Round(radius * MathF.Sin(angle)), MathF.Round(radius * MathF.Cos(angle)) + up);
    }

    private static SceneObject Token()
    {
        // The place already lies below_prize under its point on the circle. The monster goes back
        // up by 12 of those 14, and the numbers stay low.
        var (quantity, chance, rarity, monster) = (Text.Ringed(), Text.Thin(color: Tone.Bright), new Image(), new Image());
        return new("")
        {
            Rectangle.Middle(0, 0),
            new SliceToken { quantity_label = quantity, chance_label = chance, rarity_tab = rarity, rarity_tab_sprites = Skin.RarityTabs(), graphic = monster },
            new SceneObject("monster") { new Rectangle { Anchored = new(0, below_prize - 2), Fit = Fit.Both }, monster },
            Line.Stack(Line.Of(rarity, quantity), chance).In(0, 0, 0, 0, "numbers"),
        };
    }
}
