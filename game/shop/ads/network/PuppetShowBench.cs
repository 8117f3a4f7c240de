using Engine;

namespace Vostle;

/// <summary>What a desktop shows in place of a video. The game behind it goes on here, or no picture could be taken.</summary>
public sealed class PuppetShowBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () => Templates.Make("puppet_show", EngineUtil.GetRootCanvas()!.Owner.Child("misc")));
        Until("the curtain is open", static () => Objects.Find<PuppetShow>() is { } show && !Tweens.IsAnimating(show.left_curtain.Owner));
        CheckPixels();
        CheckTexts();
    }
}
