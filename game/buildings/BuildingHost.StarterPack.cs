using Engine;

namespace Vostle;

/// <summary>The starter pack, the "new player's bundle", is offered for some days from the first building on.</summary>
public partial class BuildingHost
{
    private const float between_attempts = 10;

    /// <summary>The countdown must still begin, which takes the network's time.</summary>
    private bool check_for_nbp;
    private float start_nbp_ttl = between_attempts;

    public QVIAPCatalogHost? catalog;

    /// <summary>The catalogue has woken by then.</summary>
    private IEnumerator<Wait> CheckForNBP()
    {
        yield return Wait.Frame;
        check_for_nbp = profile!.GetBuildingLevel(BuildingID.MERCHANT) > 0 && !HasStartedNBP();
    }

    private void StepNBP()
    {
        if (!check_for_nbp) return;
        start_nbp_ttl -= Clock.RealDt;
        if (start_nbp_ttl > 0) return;
        if (profile!.GetBuildingLevel(BuildingID.MERCHANT) >= 1) StartNBP();
        start_nbp_ttl = between_attempts;
    }

    /// <summary>Once: an offer that has expired doesn't come back.</summary>
    public void StartNBP()
    {
        if (catalog == null) return;
        if (!HasStartedNBP()) catalog.StartNBPCountdown();
        check_for_nbp = !HasStartedNBP();
    }

    /// <summary>
    /// While the time is unknown nobody can tell; it is asked again later. When more is left than the offer ever lasts, it was begun by a clock
    /// that ran ahead, and begins anew.
    /// </summary>
    public bool HasStartedNBP() => catalog?.GetTimeUntilProductExpires(VostleProductID.new_buyer_promo) is { } left && left >= TimeSpan.Zero && left <= QVIAPCatalogHost.starter_pack_time;
}
