using Engine;

namespace Vostle;

/// <summary>The player's guide, or another book, over the whole screen.</summary>
public sealed class PlayersGuideOverlay : Component
{
    public QVButton exit_button;
    public TabbedInterface tabbed_interface;

    public void Init(Action? on_close)
    {
        exit_button.OnClick = () =>
        {
            on_close.Raise();
            Pool.Return(Owner);
        };
        tabbed_interface.Init(0);
    }
}
