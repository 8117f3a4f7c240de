using Engine;

namespace Vostle;

/// <summary>Tells what becomes of the player's data, and where to have it stopped.</summary>
public sealed class CCPAPage : Component
{
    private const string no_page = "There is no page to opt out on: nothing about you is collected or sold.";

    private bool has_accepted;

    public Action? on_accept;
    public QVButton terms_button;
    public QVButton privacy_button;
    public QVButton opt_out_button;
    public QVButton play_button;

    protected override void Created()
    {
        play_button.OnClick += Play;
        terms_button.OnClick += static () => App.OpenAddress(WebPages.terms);
        privacy_button.OnClick += static () => App.OpenAddress(WebPages.privacy);
        opt_out_button.OnClick += static () => VostleUtil.GetDialogue()?.MaybeSay(no_page, 8, true);
    }

    public void Init(Action on_accept) => this.on_accept = on_accept;

    public void Play()
    {
        if (has_accepted) return;
        has_accepted = true;
        on_accept.Raise();
    }
}
