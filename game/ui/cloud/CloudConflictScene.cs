using Engine;

namespace Vostle;

/// <summary>The cloud holds another save than this device: the player chooses.</summary>
public sealed class CloudConflictScene : Component
{
    public void Init(string conflicting_save, Action? on_keep_local, Action? on_keep_neither) { }
}
