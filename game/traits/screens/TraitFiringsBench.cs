/*
 * Opens a game and offers two steps that publish counter and proc messages for each trait in the
 * strips found, so the icons react without a real fight.
 */
using Engine;

namespace Vostle;

/// <summary>What the icons of a party show while it fights.</summary>
public sealed class TraitFiringsBench : ScreenBench
{
    private static void TellAll(Action<TraitID, long> tell)
    {
        foreach (var strip in Objects.FindAll<TraitIconList>())
            foreach (var trait in strip.synced_traits) tell(trait.trait_id, strip.character!.id);
    }

    public override void Open()
    {
        BenchMonsters.OpenGame();
        Until("the game is there", static () => VostleUtil.GetPlayScene()?.work_area.play_scene != null);
        int[] counts = [1, 12, 128];
        int count = 0;
        // The count runs on across traits and repeated steps, giving 1, 12, 128, then 1 again.
        Step("count", () => TellAll((trait, character) => Hub.Publish(new TraitCounterMessage(trait, character, counts[count++ % counts.Length]))));
        CheckPixels();
        Step("fire", static () => TellAll(static (trait, character) => Hub.Publish(new TraitProcMessage(trait, character))));
    }
}
