namespace Vostle;

/// <summary>A hit that does its victim good instead of harm, provided that it lands.</summary>
public sealed class SwallowedHit
{
    private long queued_heal_amount;

    public Damage Swallow(Damage damage)
    {
        queued_heal_amount = (long)damage.GetTotal();
        damage.Cancel();
        return damage;
    }

    /// <summary>Ends the hit and returns what it heals: nothing when it was avoided.</summary>
    public long Digest(bool did_avoid)
    {
        long heal = did_avoid ? 0 : queued_heal_amount;
        queued_heal_amount = 0;
        return heal;
    }
}
