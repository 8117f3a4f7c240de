/*
 * Opens the trait scene twice on a running game, first free for learning and then at a price for
 * forgetting, and checks what is shown.
 */
using Engine;

namespace Vostle;

/// <summary>Forgetting and learning traits.</summary>
public sealed class TraitsBench : ScreenBench
{
    private static WorkArea Screens => VostleUtil.GetPlayScene()!.work_area;

    private static void Show(int price)
    {
        // The monster with the most traits fills the list best. The inventory must hold at least
        // one monster.
        var character = VostleUtil.GetProfile().data.character_inventory.MaxBy(static one => one.traits.Count)!;
        Screens.GoToTraitUnlearnScene([.. character.traits], character, static _ => Screens.GoToPartyScene(), static () => Screens.GoToPartyScene(), price);
    }

    public override void Open()
    {
        BenchMonsters.OpenGame();
        Until("the game is there", static () => VostleUtil.GetPlayScene()?.work_area.play_scene != null);
        Step("learn", static () => Show(0));
        CheckPixels();
        CheckTexts();
        Step("forget", static () => Show(150));
        // 900 is 150 * 8 * 0.75, so the check counts on a monster with eight traits.
        Check("the price is less for all together", static () => Objects.Find<TraitListScene>()!.bulk_unlearn_price == 900);
    }
}
