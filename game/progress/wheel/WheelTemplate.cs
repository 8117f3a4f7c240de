using Engine;

namespace Vostle;

/// <summary>The wheel lies over the darkened game. Its prizes are painted on it.</summary>
[Content]
public static class WheelTemplate
{
    private const int size = 248, parts = 20, num_lamps = 2 * parts, num_inner_lamps = 20, lamp_radius = 113, inner_lamp_radius = 44, prize_radius = 75, below_prize = 14;

    /// <summary>How many parts each prize has.</summary>
    private static readonly int[] slices = [4, 3, 3, 2, 4, 4];

    public static void Register()
    {
        Templates.Register("slice_token", Token);
        Templates.Register("wheel_of_woe", Build);
    }

    private static SceneObject Build()
    {
        var spin = Buttons.Main("SPIN");
        var wheel = new SceneObject("wheel") { Rectangle.Middle(size, size, 0, -6), Skin.Of("wheel"), new Group() };
        var lamps = Lamps(wheel, num_lamps, lamp_radius);
        var inner_lamps = Lamps(wheel, num_inner_lamps, inner_lamp_radius);
        var places = new List<SceneObject>();
        float first = 0;
        foreach (int count in slices)
        {
            places.Add(new("place") { On((first + count / 2f) / parts, prize_radius, -below_prize) });
            first += count;
        }
        return new("")
        {
            Rectangle.Fill(), new Group(),
            new WheelOfWoe
            {
                slice_token_fab = Templates.Get("slice_token"), content_container = wheel, slice_token_positions = places, spin_button = spin,
                perimeter_lights = lamps, inner_ring_lights = inner_lamps,
                wah_clip = AudioClips.Get("wah_clip"), beep_clip = AudioClips.Get("beep_clip"), boop_clip = AudioClips.Get("boop_clip"), fif_clip = AudioClips.Get("fif_clip"),
            },
            new SceneObject("dark") { Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true } },
            wheel.With([.. places]).With(spin.At(96, 109, 56, 30), Ribbon.Heading("Your team has fallen").At(51, -30, 146, 17)),
        };
    }

    private static List<Image> Lamps(SceneObject wheel, int count, float radius)
    {
        var lamps = new List<Image>();
        for (int i = 0; i < count; i++)
        {
            var lamp = Skin.Of("wheel_lamp_on");
            lamps.Add(lamp);
            wheel.Add(new SceneObject("lamp") { On((float)i / count, radius), Skin.Of("wheel_lamp_off").In(0, 0, 0, 0, "off"), lamp.In(0, 0, 0, 0, "on") });
        }
        return lamps;
    }

    /// <summary>A point on a circle around the middle of the wheel, clockwise from the top.</summary>
    private static Rectangle On(float turn, float radius, float up = 0)
    {
        float angle = turn * MathF.Tau;
        return Rectangle.Middle(0, 0, MathF.Round(radius * MathF.Sin(angle)), MathF.Round(radius * MathF.Cos(angle)) + up);
    }

    private static SceneObject Token()
    {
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
