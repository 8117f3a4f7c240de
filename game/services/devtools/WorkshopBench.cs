/*
 * Opens the running game with the cheat panel or the test ad on top, waits until that is there and
 * then checks pixels and texts. In the workshop, ads come from a TestAdShower, which rewards
 * without a video.
 */
using Engine;

namespace Vostle;

/// <summary>The running game with everything that a developer wishes for. With <c>--data</c> it is kept.</summary>
public sealed class WorkshopBench : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(static () =>
        {
            var scene = VostleUtil.GetPlayScene()!;
            Templates.Make("cheats", scene.work_area.Owner.Parent);
            Tweens.Later(0.2f, () => scene.ad_boost_system = new(new TestAdShower(), scene.offline_progress)).Real();
        });
        Until("the workshop is open", static () => Objects.Find<CheatsInterface>() != null);
        CheckPixels();
        // Looks at the panel's texts alone, not at those of the game around it.
        CheckTexts(static () => Objects.Find<CheatsInterface>()!.Owner);
    }
}

public sealed class TestAdBench : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(static () => Templates.Make("test_ad", EngineUtil.GetRootCanvas()!.Owner));
        Until("it is there", static () => Objects.Find<TestAd>() != null);
        CheckPixels();
        CheckTexts();
    }
}
