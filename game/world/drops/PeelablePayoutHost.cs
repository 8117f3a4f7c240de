using Engine;

namespace Vostle;

/// <summary>Decides what a sticker pays as soon as it hangs: gems at most once on a map, and only when the last ones are an hour old.</summary>
public sealed class PeelablePayoutHost : Component
{
    private const float gem_chance = 0.25f;
    /// <summary>In seconds.</summary>
    private const float hour = 3600;

    public int pending_gem_payouts;
    public int pending_gold_payouts;
    public World world;

    protected override void Started() => world.on_change_chunk += Reset;

    protected override void Destroyed() => world.on_change_chunk -= Reset;

    public CurrencyID PullPayoutType()
    {
        var profile = VostleUtil.GetProfile();
        double age = profile.GetWarpedTime() - profile.data.last_sticker_gem_time;
        // A last time in the future was noted while the computer's clock ran ahead.
        if (age is > hour or < 0 && Util.Chance(gem_chance) && pending_gem_payouts < 1)
        {
            pending_gem_payouts++;
            return CurrencyID.GEMS;
        }
        pending_gold_payouts++;
        return CurrencyID.GOLD;
    }

    public void Reset() => pending_gem_payouts = pending_gold_payouts = 0;

    private void Reset(WorldChunk chunk, int og_idx) => Reset();
}
