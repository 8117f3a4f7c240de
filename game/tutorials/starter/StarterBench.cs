using Engine;

namespace Vostle;

/// <summary>The choice of the first monster.</summary>
public sealed class StarterBench : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(static () => Tweens.Later(0.1f, static () => Objects.Find<WorkArea>()!.GoToStarterSelectorScene()).Real());
        Until("three can be chosen", static () => Objects.FindAll<StarterSelectorOption>().Count == 3);
        CheckPixels();
        CheckTexts();
    }
}
