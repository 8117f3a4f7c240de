using Engine;

namespace Vostle;

/// <summary>The choice of the first monster.</summary>
public sealed class StarterBench : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(static () => Objects.Find<WorkArea>()!.GoToStarterSelectorScene());
        Until("three can be chosen", static () => Objects.FindAll<StarterSelectorOption>().Count == 3);
        CheckPixels();
        CheckTexts();
    }
}
