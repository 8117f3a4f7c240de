/*
 * Plays the story through: answers yes, waits until the question is gone, taps every picture and
 * waits for the end.
 */
using Engine;

namespace Vostle;

/// <summary>The question before the story, and its pictures.</summary>
public sealed class StoryBench : ScreenBench
{
    private static OpeningCutscene Story => Objects.Find<OpeningCutscene>()!;

    public override void Open()
    {
        BenchPage.OpenGame(static () => Templates.Make("opening_cutscene", EngineUtil.GetRootCanvas()!.Owner));
        Until("it is asked", static () => Objects.Find<OpeningCutscene>() is { consent_page.IsLive: true });
        CheckTexts();
        Step("yes", static () => Story.yes_button.Press());
        Until("the pictures are free", static () => !Story.consent_page.Exists(), 2);
        // Four taps match StoryPictures.count. While two frames cross-fade both are live, and
        // FindLast picks the newer one.
        for (int i = 0; i < 4; i++) Step("on", static () => Story.frames.FindLast(static frame => frame.IsLive)!.button.Press());
        Until("it is over", static () => Objects.Find<OpeningCutscene>() == null, 3);
    }
}
