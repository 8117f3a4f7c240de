using Engine;

namespace Vostle;

/// <summary>A page over everything, in place of an ad.</summary>
public sealed class FakeAd : Component
{
    public QVButton close_button;
    public Label title_text;
    public Action? on_close;

    protected override void Started() => close_button.OnClick += Close;

    public void SetTitle(string title) => title_text.Text = title;

    public void Close()
    {
        on_close.Raise();
        Destroy(Owner);
    }
}
