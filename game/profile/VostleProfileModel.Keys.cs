/*
 * Keeps the keys for the tower and the aether, and fills them up at the daily reset. Both kinds
 * change through AddKeys, which saves and reports. The tower's reset falls back on the device's
 * clock, while the aether's does nothing without the network's time.
 */
namespace Vostle;

public sealed partial class VostleProfileModel
{
    public int GetMaxTowerKeys() => data.has_tower_boost ? 2 : 1;

    public void AddTowerKeys(int amount, SourcesAndSinks reason) => AddKeys(ref data.num_tower_keys, CurrencyID.TOWER_KEYS, amount, reason);

    /// <summary>Once a day. Keys above the maximum stay.</summary>
    public void ReplenishTowerKeys()
    {
        // With a maximum of 2, a player with 0 keys gets 2; one with 3 is missing -1 and so gets
        // and loses nothing.
        int missing = GetMaxTowerKeys() - data.num_tower_keys;
        if (missing > 0) AddTowerKeys(missing, SourcesAndSinks.TOWER_RESET);
        data.num_paid_tower_attempts_today = 0;
        data.last_tower_reset_time = NetworkNowSecs >= 0 ? NetworkNowSecs : NowSecs;
    }

    public int GetMaxAetherKeys() => data.daily_aether_keys;

    public void AddAetherKeys(int amount, SourcesAndSinks reason) => AddKeys(ref data.num_aether_keys, CurrencyID.AETHER_KEYS, amount, reason);

    /// <summary>Once a day, and only by the network's time.</summary>
    public void ReplenishAetherKeys()
    {
        if (NetworkNowSecs < 0) return;
        int missing = GetMaxAetherKeys() - data.num_aether_keys;
        if (missing > 0) AddAetherKeys(missing, SourcesAndSinks.AETHER_RESET);
        data.num_paid_aether_attempts_today = 0;
        data.last_aether_reset_time = NetworkNowSecs;
    }

    private void AddKeys(ref int keys, CurrencyID currency, int amount, SourcesAndSinks reason)
    {
        // A payment that would go below zero is dropped without a word to the caller.
        if (keys + amount < 0) return;
        keys += amount;
        SaveLocal();
        VostleAnalytics.CurrencyEvent(reason, currency, amount, amount > 0);
    }
}
