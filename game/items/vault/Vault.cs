using Engine;

namespace Vostle;

/// <summary>The vault's screen.</summary>
public sealed class Vault : Component
{
    public void Init(VaultSystem vault_system, WorkArea work_area, Action? on_back) { }
}
