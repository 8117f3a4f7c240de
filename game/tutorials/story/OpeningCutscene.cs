/*
 * Runs the story from question to end. Yes fades the question away and uncovers the first frame,
 * while No goes straight to PrettyDestroy. A tap on a frame leads through Transition to the next
 * one, and on the last to PrettyDestroy, which fades everything and reports through on_complete.
 */
using Engine;

namespace Vostle;

/// <summary>Asks whether one wants to see how it all began, and shows it picture by picture.</summary>
public sealed class OpeningCutscene : Component
{
    private const float fade_time = 1;
    private const string scene = "intro";
    private static readonly Rgba dusk = Rgba.Hex(0x5e5e5e);

    /// <summary>
    /// Keeps PrettyDestroy to a single run: the object lives on through the fade, and a second call
    /// would raise on_complete again.
    /// </summary>
    private bool is_leaving;

    /// <summary>The pictures in the order in which they are shown.</summary>
    public List<CutsceneFrame> frames = [];
    public SceneObject consent_page;
    public SceneObject consent_bg;
    public QVButton yes_button;
    public QVButton no_button;
    public Action? on_complete;

    public void Init(Action? on_complete) => this.on_complete = on_complete;

    protected override void Started()
    {
        consent_bg.Get<Image>()!.Color = dusk;
        consent_page.Active = true;
        yes_button.OnClick += () =>
        {
            VostleAnalytics.CutsceneResponse(scene, true);
            DismissConsent();
        };
        no_button.OnClick += () =>
        {
            VostleAnalytics.CutsceneResponse(scene, false);
            PrettyDestroy();
        };
        for (int i = 0; i < frames.Count; i++)
        {
            // Of four frames, those at 0 to 2 get a follower, and 3 gets null and so ends the
            // story.
            var (frame, next) = (frames[i], i + 1 < frames.Count ? frames[i + 1] : null);
            frame.Init(next == null ? PrettyDestroy : () => Transition(frame, next));
        }
    }

    public void DismissConsent()
    {
        var group = consent_page.Get<Group>()!;
        // Locked at once, so that No can't be pressed during the fade.
        group.Interactable = false;
        group.Fade(0, fade_time).Real().OnComplete(() => Destroy(consent_page));
    }

    public static void Transition(CutsceneFrame a, CutsceneFrame b)
    {
        a.canvas_group.Fade(0, fade_time).Real().OnComplete(() => a.Owner.Active = false);
        b.Owner.Active = true;
        b.canvas_group.Fade(1, fade_time).From(0).Real();
    }

    public void PrettyDestroy()
    {
        if (is_leaving) return;
        is_leaving = true;
        var group = Get<Group>()!;
        group.Interactable = false;
        // Only the destruction waits for the fade; on_complete below is raised as it begins.
        group.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
        VostleAnalytics.FinishCutscene(scene);
        on_complete.Raise();
    }
}
