using Engine;

namespace Vostle;

/// <summary>Opens the shop over the game.</summary>
public sealed class ShopOverlayLauncher : Component
{
    /// <summary>None: the game has no shop yet.</summary>
    public Template? shop_overlay_fab;

    /// <summary>An empty page: the first one.</summary>
    public void Launch(string page, string to_highlight) { }

    public void GoToDeals(string to_highlight) => Launch("deals", to_highlight);
}
