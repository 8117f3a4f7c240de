/*
 * Runs the consent page and its second page about the player's data until the player begins the
 * game. Created wires the buttons and hands Play to the CCPAPage, so the play buttons of both
 * pages end in the same method. Play raises what Init was given, then fades the overlay and
 * destroys it.
 */
using Engine;

namespace Vostle;

/// <summary>The consent page before the first game: two texts to read, a box to tick, and a second page about the player's data.</summary>
public sealed class GDPROverlay : Component, IFrame
{
    private const float fade_time = 1;

    public QVButton terms_button;
    public QVButton privacy_button;
    public QVButton opt_out_button;
    public QVButton play_button;
    public QVButton back_button;
    public QVToggle consent_toggle;
    public SceneObject gdpr_page;
    public CCPAPage ccpa_page;
    public Action? on_accept;
    public bool has_accepted;

    protected override void Created()
    {
        play_button.OnClick += Play;
        terms_button.OnClick += WebPages.OpenTerms;
        privacy_button.OnClick += WebPages.OpenPrivacy;
        opt_out_button.OnClick += () => Show(is_opting_out: true);
        back_button.OnClick += () => Show(is_opting_out: false);
        ccpa_page.Init(Play);
        // Matches the play button to the box at once, without waiting for the first frame.
        Frame(0);
    }

    public void Init(Action on_accept) => this.on_accept = on_accept;

    public void Frame(float dt) => play_button.Interactable = consent_toggle.isOn;

    private void Show(bool is_opting_out) => (gdpr_page.Active, ccpa_page.Owner.Active) = (!is_opting_out, is_opting_out);

    public void Play()
    {
        if (has_accepted) return;
        on_accept.Raise();
        has_accepted = true;
        Get<Group>()!.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
    }
}
