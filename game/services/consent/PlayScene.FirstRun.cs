using Engine;

namespace Vostle;

/// <summary>Before anything else a new player is asked, and then told the story. The music plays behind a wall meanwhile.</summary>
public sealed partial class PlayScene
{
    private const float muffled = 350, muffled_resonance = 1.77f, open = 22000, opens_in = 1.5f;

    private SceneObject? first_run_overlay;

    public Template gdpr_overlay_fab;
    public Template opening_cutscene_fab;

    private void RunFTUE()
    {
        var profile = VostleUtil.GetProfile();
        bool is_asking = !profile.data.has_given_gdpr_consent;
        // Also opens what a scene has left behind that ended in the middle of the story.
        (Mixer.Main["frequency"], Mixer.Main["resonance"]) = is_asking ? (muffled, muffled_resonance) : (open, 0);
        if (!is_asking) return;
        var overlay = Templates.Make<GDPROverlay>(gdpr_overlay_fab, EngineUtil.GetRootCanvas()!.Owner);
        first_run_overlay = overlay.Owner;
        overlay.Init(() =>
        {
            profile.data.has_given_gdpr_consent = true;
            VostleAnalytics.AcceptGDPR();
            AttributionBootstrapper.instance.Init();
            profile.SaveLocal();
            if (LocalAccount.current.IsSignedIn) CheckNewUsersForExistingCloudSave();
            StartCutscene(OpenMusic);
        });
    }

    private void StartCutscene(Action? on_complete)
    {
        int place = first_run_overlay!.SiblingIndex;
        var cutscene = Templates.Make<OpeningCutscene>(opening_cutscene_fab, first_run_overlay.Parent);
        cutscene.Owner.SiblingIndex = place;
        cutscene.Init(on_complete);
        first_run_overlay = cutscene.Owner;
    }

    private void OpenMusic()
    {
        Tweens.Value(Mixer.Main["frequency"], open, opens_in, static value => Mixer.Main["frequency"] = value).Real().Bind(this);
        Tweens.Value(Mixer.Main["resonance"], 0, opens_in, static value => Mixer.Main["resonance"] = value).Real().Bind(this);
    }
}
