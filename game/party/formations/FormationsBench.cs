/*
 * Drives the formations screen, once with seven formations and once without adding any. The first
 * bench fills the profile, hangs a FormationPulse on the play scene so that a FormationSystem
 * steps with the frames, and then opens the screen. Its steps wait for the rows and for the active
 * effects before they press the filter and sort buttons.
 */
using Engine;

namespace Vostle;

/// <summary>The screen with a running system behind it; the game itself starts none yet.</summary>
public sealed class FormationsBench : ScreenBench
{
    /// <summary>
    /// Looked up anew at each use, so the scene must exist by then; the first Until sees to that
    /// before a button is pressed.
    /// </summary>
    private static FormationsScene Screen => Objects.Find<FormationsScene>()!;

    private static int NumRows => Objects.FindAll<FormationListItem>().Count;

    public override void Open()
    {
        BenchMonsters.OpenGame(static () =>
        {
            var profile = VostleUtil.GetProfile();
            // The party's own, two for which the bag has everybody, and some for which it hasn't.
            foreach (int def in (int[])[64, 0, 5, 74, 99, 92, 15]) profile.AddFormationToInventory(new(def));
            // What is mastered passes FormationInstance.Test without its monsters, which makes it
            // the second of the two active effects awaited below.
            profile.FinishFormationMastery(3);
            var play_scene = VostleUtil.GetPlayScene()!;
            play_scene.Owner.Add(new FormationPulse { system = new(play_scene) });
            // By then the party has appeared.
            Tweens.Later(1, () => play_scene.work_area.GoToFormationsScene(() => play_scene.work_area.GoToPartyScene()));
        });
        Until("the screen is there", static () => Objects.Find<FormationsScene>() != null && NumRows == 7);
        Until("the party stands in a formation", static () => VostleUtil.GetPlayScene()!.Get<FormationPulse>()!.system.GetActiveEffects().Count == 2);
        CheckPixels();
        CheckTexts();
        Step("active ones", static () => Screen.filter_button.Press());
        Check("the party's and the mastered one", static () => NumRows == 2);
        Step("possible ones", static () => Screen.filter_button.Press());
        Step("by number", static () => Screen.sort_button.Press());
        CheckTexts();
    }
}

public sealed class NoFormationsBench : ScreenBench
{
    public override void Open()
    {
        // Nothing is added to the inventory here, and the callback handed to the screen does
        // nothing.
        BenchMonsters.OpenGame(static () => VostleUtil.GetPlayScene()!.work_area.GoToFormationsScene(static () => { }));
        Until("the screen is there", static () => Objects.Find<FormationsScene>() != null);
        CheckPixels();
        CheckTexts();
    }
}

internal sealed class FormationPulse : Component, IFrame
{
    /// <summary>
    /// Must be set before the first frame, since Frame uses it unchecked; the bench also reads the
    /// active effects through it.
    /// </summary>
    public FormationSystem system;

    public void Frame(float dt) => system.Step(dt);
}
