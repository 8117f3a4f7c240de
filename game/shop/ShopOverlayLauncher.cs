using Engine;

namespace Vostle;

/// <summary>Opens the shop over the game.</summary>
public sealed class ShopOverlayLauncher : Component
{
    /// <summary>An empty page: the first one.</summary>
    public void Launch(string page, string to_highlight) { }

    public void GoToDeals(string to_highlight) => Launch("deals", to_highlight);
}
