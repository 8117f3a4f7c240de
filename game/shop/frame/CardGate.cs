using Engine;

namespace Vostle;

/// <summary>Holds back the cards of new monsters until the player has seen what they come out of. It shuts by itself after the last card.</summary>
public sealed class CardGate : Component, IFrame
{
    private bool is_open;

    public DropMessages drop_messages;

    public void Open() => Set(true);

    public void Shut() => Set(false);

    private void Set(bool is_open)
    {
        this.is_open = is_open;
        drop_messages.SetPause(!is_open);
    }

    public void Frame(float dt)
    {
        if (is_open && !drop_messages.IsDropping()) Shut();
    }
}
