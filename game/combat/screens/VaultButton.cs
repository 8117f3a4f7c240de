using Engine;

namespace Vostle;

/// <summary>Puts a monster into the vault, for gems.</summary>
public sealed class VaultButton : Component
{
    public Label price_text;
}
