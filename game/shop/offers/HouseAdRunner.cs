using Engine;

namespace Vostle;

public sealed class HouseAdRunner : Component
{
    /// <summary>Replaces the one with the same id.</summary>
    public void AddAd(HouseAdDef def) { }

    public void RemoveAd(string ad_id) { }

    public void ClearHistory(string ad_id) { }

    public bool IsShowingAd() => false;
}
