/*
 * Opens the formations screen in a running game and checks its pixels and texts at the top of the
 * list, at its end and without added formations. OpenList prepares the profile, starts a
 * FormationPulse and opens the screen a second later; the benches then press buttons or check at
 * once. The pulse is needed because the effects that Open waits for appear only when
 * FormationSystem.Step runs.
 */
using Engine;

namespace Vostle;

/// <summary>The screen with a running system behind it; the game itself starts none.</summary>
public class FormationsBench : ScreenBench
{
    private static FormationsScene Screen => Objects.Find<FormationsScene>()!;

    private static int NumRows => Objects.FindAll<FormationListItem>().Count;

    public override void Open()
    {
        OpenList(at: 1);
        Until("the party stands in one, and one is mastered", static () =>
            VostleUtil.GetPlayScene()!.Get<FormationPulse>()!.system.GetActiveEffects().Count == 2);
        CheckPixels();
        CheckTexts();
        // The filter starts at NONE, so one press gives ACTIVE and the next POSSIBLE.
        Step("active ones", static () => Screen.filter_button.Press());
        Check("only these two", static () => NumRows == 2);
        Step("possible ones", static () => Screen.filter_button.Press());
        // The order starts at RECENT, so one press gives NUMBER.
        Step("by number", static () => Screen.sort_button.Press());
        CheckTexts();
    }

    /// <summary>
    /// The value is the normalized scroll position: 1 is the top of the list, 0 its end.
    /// </summary>
    protected void OpenList(float at)
    {
        BenchMonsters.OpenGame(() =>
        {
            var profile = VostleUtil.GetProfile();
            foreach (int def in (int[])[64, 5, 99, 92, 15, 0, 74]) profile.AddFormationToInventory(new(def));
            // Masters the last formation in the profile's list.
            profile.FinishFormationMastery(profile.data.formations[^1].id);
            var play_scene = VostleUtil.GetPlayScene()!;
            play_scene.Owner.Add(new FormationPulse { system = new(play_scene) });
            // By then the party has appeared.
            Tweens.Later(1, () =>
            {
                play_scene.work_area.GoToFormationsScene(() => play_scene.work_area.GoToPartyScene());
                var view = Screen.Owner.GetInAll<ScrollView>()!;
                // The rows are laid out first, so that the scroll position refers to the list's
                // full height.
                Ui.LayoutNow(view.Get<Rectangle>()!);
                view.NormalizedPosition = new(0, at);
            });
        });
        // Seven rows, one for each definition added above.
        Until("the screen is there", static () => Objects.Find<FormationsScene>() != null && NumRows == 7);
    }
}

/// <summary>Further down are one that the party stands in and one that is mastered.</summary>
public sealed class FormationsEndBench : FormationsBench
{
    public override void Open()
    {
        OpenList(at: 0);
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>
/// Adds no formations and no pulse, so it waits only for the screen itself.
/// </summary>
public sealed class NoFormationsBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () => VostleUtil.GetPlayScene()!.work_area.GoToFormationsScene(static () => { }));
        Until("the screen is there", static () => Objects.Find<FormationsScene>() != null);
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>
/// Steps the system once a frame. The system must be set before the first frame, as OpenList does
/// in the initializer.
/// </summary>
internal sealed class FormationPulse : Component, IFrame
{
    public FormationSystem system;

    public void Frame(float dt) => system.Step(dt);
}
