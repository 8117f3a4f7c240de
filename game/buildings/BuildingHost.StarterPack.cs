using Engine;

namespace Vostle;

/// <summary>The starter pack, the "new buyer's promotion", is offered for some days from the first building on.</summary>
public partial class BuildingHost
{
    /// <summary>Seconds until the countdown is tried again while the time is unknown.</summary>
    private const float between_attempts = 10;

    /// <summary>The offer's countdown hasn't begun yet: it needs the network's time.</summary>
    private bool check_for_nbp;
    private float start_nbp_ttl = between_attempts;

    public QVIAPCatalogHost? catalog;

    /// <summary>The catalogue is ready one frame after the buildings.</summary>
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

    /// <summary>Begins the offer's countdown, once: an offer that has expired doesn't come back.</summary>
    public void StartNBP()
    {
        if (catalog == null) return;
        if (!HasStartedNBP()) catalog.StartNBPCountdown();
        check_for_nbp = !HasStartedNBP();
    }

    /// <summary>
    /// Whether the offer's countdown has begun. False while the time is unknown, and when more time is left than the offer ever lasts: then it was
    /// begun by a clock that ran ahead, and begins anew.
    /// </summary>
    public bool HasStartedNBP() =>
        catalog?.GetTimeUntilProductExpires(VostleProductID.new_buyer_promo) is { } left && left >= TimeSpan.Zero && left <= QVIAPCatalogHost.starter_pack_time;
}
