using Engine;

namespace Vostle;

/// <summary>Switches the controls below it.</summary>
public sealed class Blocker : Component
{
    public void SetBlocking(bool do_block)
    {
        if (Get<Group>() is { } group) group.Interactable = !do_block;
    }
}
