using Engine;

namespace Vostle;

internal static class CreditsTemplate
{
    private static readonly (string what, string who)[] credits =
    [
        ("An idle journey with",      "a hundred monsters and more"),
        ("Game, pictures and music",  "The Vostle team"),
        ("Window and sound device",   "SDL and SDL3-CS"),
        ("Thank you for playing",     "You"),
    ];

    public static SceneObject Make() => new("credits_container")
    {
        Rectangle.At(8, 220, 254, 140),
        credits.SelectMany(static (line, i) => new[]
        {
            Text.Body(line.what, Align.Top, Tone.Quiet).At(0, i * 32, 254, 10, "what"), Text.Title(line.who, Align.Top).At(0, i * 32 + 11, 254, 10, "who"),
        }),
        new SceneObject("version") { Text.Body("", Align.Top, Tone.Off), new VersionLabel() }.At(0, 130, 254, 10),
    };
}
