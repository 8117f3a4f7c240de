using Engine;

namespace Vostle;

/// <summary>Switches all controls on its object off and on again.</summary>
public sealed class Blocker : Component
{
    public void SetBlocking(bool do_block)
    {
        if (Get<Group>() is { } group) group.Interactable = !do_block;
    }
}
