/*
 * Registers the rating screen as a template and holds the bench that tries it. Build hands the two
 * buttons to RatingRequestScene, which listens to their clicks, and places the same two on the
 * screen.
 */
using Engine;

namespace Vostle;

/// <summary>A short question, what a yes is worth, and two answers far apart.</summary>
[Content]
public static class RatingRequestTemplate
{
    private const string question = "Would you tell others about it?\nWe open the game's page for you, where you can leave a rating.";

    public static void Register() => Templates.Register("rating_request_scene", Build);

    private static SceneObject Build()
    {
        // The "10" is only a label. The gems paid come from the reward in RatingRequestScene, so
        // both must change together.
        var (yes, no) = (Buttons.Main("Rate it", Icon.Gems, "10"), Buttons.Door("No"));
        return new("")
        {
            Rectangle.Fill(), new FabScene(), new RatingRequestScene { yes_button = yes, no_button = no },
            Text.Title("DO YOU LIKE VOSTLE?").At(12, 200, 246, 10, "heading"),
            new SceneObject("card")
            {
                Skin.Card(), Icon.Picture("gems_tiny").In(6, 6, 40, 40, "gems"), Text.Lines(question).At(54, 10, 192, 36, "question"),
            }.At(8, 220, 254, 54),
            no.At(8, 362, 72, 27), yes.At(130, 362, 131, 27),
        };
    }
}

public sealed class RatingRequestBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () => VostleUtil.GetPlayScene()!.work_area.GoToRatingRequestScene());
        // The checks that follow need the screen, so the bench first waits until it exists.
        Until("it is asked", static () => Objects.Find<RatingRequestScene>() != null);
        CheckPixels();
        CheckTexts();
    }
}
