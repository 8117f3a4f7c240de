using Engine;

namespace Vostle;

/// <summary>The question about the next dimension: a gate, the benefits, and two answers.</summary>
[Content]
public static class AscentConsentTemplate
{
    public static void Register() => Templates.Register("ascent_consent_scene", Build);

    private static SceneObject Build()
    {
        var (heading, benefits) = (Text.Title(color: Tone.Bright), Text.Lines(color: Tone.Main));
        var (yes, no) = (Buttons.Main("Yes"), Buttons.Door("No"));
        no.Owner.Add(new AndroidBackButton());
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new AscentConsentScene { benefits_heading = heading, benefits_list = benefits, yes_button = yes, no_button = no },
            // The dimmers reach far beyond the edges, for screens of any shape.
            Skin.Fill(Tone.Dimmer).At(-1000, -1809, 2270, 2000, "upper_dimmer"), Skin.Fill(Tone.Dimmer).At(-1000, 397, 2270, 1000, "lower_dimmer"),
            Skin.Of("gate").At(8, 198, 254, 62), heading.At(12, 265, 246, 9), benefits.At(12, 277, 246, 84),
            no.At(8, 362, 72, 27), yes.At(130, 362, 131, 27),
        };
    }
}
