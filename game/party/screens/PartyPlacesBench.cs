namespace Vostle;

/// <summary>Where a monster can join.</summary>
public sealed class PartyPlacesBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame();
        Until("the game is there", static () => VostleUtil.GetPlayScene()?.work_area.play_scene != null);
        Step("places", static () =>
        {
            var screens = VostleUtil.GetPlayScene()!.work_area;
            screens.GoToPartySelectorScene((party, _) => screens.GoToPartyScene(party), () => screens.GoToPartyScene());
        });
        CheckPixels();
        CheckTexts();
    }
}
