/*
 * Runs the page about the player's data: two links, the opt-out and the button that leaves.
 * Created wires the buttons and draws the page once, and Sync draws it again from DataConsent
 * after an opt-out. Whoever shows the page says through Init what leaving it does.
 */
using Engine;

namespace Vostle;

/// <summary>Tells what becomes of the player's data, and stops that.</summary>
public sealed class CCPAPage : Component
{
    private const string explanation =
        "Your game stays on this device, unless somebody has set up a server for its backups. Nothing about you is collected or sold.\n\n";
    private const string done = "You have opted out: no reports of faults are written either.";

    private bool has_accepted;

    public Action? on_accept;
    public QVButton terms_button;
    public QVButton privacy_button;
    public QVButton opt_out_button;
    public QVButton play_button;
    public Label text;
    /// <summary>Tells what the buttons do, until the player has opted out.</summary>
    public string offer = "After a fault the game may write a report into its folder, unless you opt out.";

    protected override void Created()
    {
        play_button.OnClick += Play;
        terms_button.OnClick += WebPages.OpenTerms;
        privacy_button.OnClick += WebPages.OpenPrivacy;
        opt_out_button.OnClick += () =>
        {
            DataConsent.OptOut();
            Sync();
        };
        // The player may have opted out in an earlier run, so the first drawing asks the stored
        // choice too.
        Sync();
    }

    private void Sync()
    {
        text.Text = explanation + (DataConsent.HasOptedOut ? done : offer);
        opt_out_button.Interactable = !DataConsent.HasOptedOut;
    }

    public void Init(Action on_accept) => this.on_accept = on_accept;

    public void Play()
    {
        if (has_accepted) return;
        // Set before the callback, so a second press during the fade changes nothing.
        has_accepted = true;
        on_accept.Raise();
    }
}
