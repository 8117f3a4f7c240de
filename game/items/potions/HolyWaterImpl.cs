/*
 * Cleanses the party on use and raises a counter in the world, which Step lowers again when the
 * time is up. Activate must run before Step, because it sets the time and the world that Step
 * relies on.
 */
using Engine;

namespace Vostle;

/// <summary>A potion that ends the party's harmful effects and keeps all new ones away for a while, good ones too.</summary>
public sealed class HolyWaterImpl(float duration) : IItemImpl
{
    /// <summary>
    /// Remembered from Activate, so that the counter is lowered in the same world in which it was
    /// raised.
    /// </summary>
    private World? world;

    public readonly float duration = duration;
    public float time_remaining = -1;
    public bool is_done;

    /// <summary>
    /// Worked out anew at each read, while time_remaining takes the value only once, in Activate.
    /// </summary>
    private float BoostedDuration => BuildingBoosts.Apothecary(duration);

    public void Activate(Action<bool> on_complete)
    {
        time_remaining = BoostedDuration;
        if (VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party)
        {
            using var members = Snapshot.Of(party.GetViewMembers());
            foreach (var member in members) Cleanse(member);
        }
        world = VostleUtil.GetWorld()!;
        // A count lets several waters overlap: when one of two ends, 1 is left and the other still
        // holds.
        world.num_holy_water_blessings++;
        on_complete(true);
    }

    private static void Cleanse(WorldCharacter member)
    {
        // RemoveEffect is called during the loop, so it walks a snapshot rather than the member's
        // own effects.
        using var effects = Snapshot.Of(member.GetStatusEffects());
        foreach (var effect in effects)
            if (effect.GetEffectType() is StatusEffectType.DEBUFF or StatusEffectType.AFFLICTION) member.RemoveEffect(effect);
    }

    public void Step(float dt)
    {
        time_remaining -= dt;
        // The check of is_done keeps later steps from lowering the counter a second time.
        if (time_remaining > 0 || is_done) return;
        world!.num_holy_water_blessings--;
        is_done = true;
    }

    public bool IsDone() => is_done;

    public float GetTimeRemaining() => time_remaining;

    public float GetRelativeTimeRemaining() => time_remaining / BoostedDuration;

    public Dictionary<string, object> GetDescriptionParams() => new() { ["duration"] = ItemNumbers.Text(duration) };
}
