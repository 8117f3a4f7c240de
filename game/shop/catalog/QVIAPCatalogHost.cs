using Engine;

namespace Vostle;

/// <summary>What the shop has, and how many are left.</summary>
[HookOrder(3)]
public sealed partial class QVIAPCatalogHost : Component
{
    public int GetQuantity(string id) => int.MaxValue;

    public void SetQuantity(string id, int quantity) { }

    /// <summary>The largest span while its end is unknown.</summary>
    public TimeSpan GetTimeUntilProductExpires(string id) => TimeSpan.MaxValue;

    public bool HasPurchased(string id) => false;

    /// <summary>Of the starter pack.</summary>
    public void StartNBPCountdown() { }
}
