using Engine;

namespace Vostle;

/// <summary>The first run: the consent page, then the story. Until then the music sounds as if it played behind a wall.</summary>
public sealed partial class PlayScene
{
    /// <summary>The highest tone that is heard, in Hz.</summary>
    private const float muffled = 350, open = 22000;
    private const float muffled_resonance = 1.77f;

    /// <summary>Seconds from muffled to open.</summary>
    private const float opening_time = 1.5f;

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
        Tweens.Value(Mixer.Main["frequency"], open, opening_time, static value => Mixer.Main["frequency"] = value).Real().Bind(this);
        Tweens.Value(Mixer.Main["resonance"], 0, opening_time, static value => Mixer.Main["resonance"] = value).Real().Bind(this);
    }
}
