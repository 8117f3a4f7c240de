using Engine;

namespace Vostle;

/// <summary>The price on the button that puts a monster into the vault.</summary>
public sealed class VaultButton : Component
{
    public Label price_text;
}
