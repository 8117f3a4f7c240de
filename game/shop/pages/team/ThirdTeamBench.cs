/*
 * Opens the game, presses the third team's tab after a delay, and waits until the dialog exists
 * and its content has stopped moving before it checks pixels and texts.
 */
using Engine;

namespace Vostle;

/// <summary>Somebody has tapped the tab of the third team.</summary>
public sealed class ThirdTeamBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () => Tweens.Later(1, static () => Objects.FindName("tab_2")!.Get<QVButton>()!.Press()).Real());
        Until("it is open", static () => Objects.Find<ThirdTeamDialog>() is { } dialog && !Tweens.IsAnimating(dialog.Get<Dialog>()!.content.Owner));
        CheckPixels();
        CheckTexts(static () => Objects.Find<ThirdTeamDialog>()!.Owner);
    }
}
