/*
 * Hurts its victim a set number of times at even intervals. Step adds up time, stabs once more
 * than stab_interval has passed, and finishes the effect when the completed stabs reach num_stabs,
 * so the count ends it and not the duration. The callback gets each stab's damage after the victim
 * has taken it.
 */
using Engine;

namespace Vostle;

/// <summary>Fire or poison: hurts again and again.</summary>
public sealed class DoTEffect : StatusEffect
{
    private readonly WorldCharacter? damage_dealer;
    private readonly Action<Damage>? on_stab;
    private readonly Sprite? override_sprite;

    public readonly long damage_per_stab;
    public readonly int num_stabs;
    public readonly DamageElement element;
    public readonly double stab_interval;
    public int num_stabs_completed;
    public double time_elapsed;

    /// <summary>An immediate effect stabs for the first time in its first step, and for the last time at the end of the duration.</summary>
    public DoTEffect(
        long damage_per_stab, float duration, int num_stabs, bool immediate, DamageElement element,
        WorldCharacter? damage_dealer, Action<Damage>? on_stab, TraitID causative_trait, Sprite? override_sprite)
        : base(StatusEffectType.AFFLICTION, true, causative_trait)
    {
        (this.damage_per_stab, this.num_stabs, this.element) = (damage_per_stab, num_stabs, element);
        (this.damage_dealer, this.on_stab, this.override_sprite) = (damage_dealer, on_stab, override_sprite);
        if (num_stabs <= 0) return;
        // An immediate effect has one gap fewer than stabs: 5 stabs over 8 seconds come 2 seconds
        // apart, otherwise 1.6. The floor of 1 keeps a single immediate stab from dividing by
        // zero.
        stab_interval = duration / (immediate ? Math.Max(1, num_stabs - 1) : num_stabs);
        // Starts the timer beyond the interval, since Step needs more than the interval and not
        // just as much.
        if (immediate) time_elapsed = stab_interval + 1;
    }

    public static DoTEffect Create(
        long damage_per_stab, float time_between_stabs, int num_stabs, bool immediate, DamageElement element,
        WorldCharacter? damage_dealer, Action<Damage>? on_stab, TraitID causative_trait, Sprite? override_sprite) =>
        new(damage_per_stab, (immediate ? num_stabs - 1 : num_stabs) * time_between_stabs, num_stabs, immediate, element,
            damage_dealer, on_stab, causative_trait, override_sprite);

    public override void Step(float dt)
    {
        if (IsFinished()) return;
        time_elapsed += dt;
        if (time_elapsed <= stab_interval) return;
        Stab();
        if (num_stabs_completed >= num_stabs) SetFinished(true);
    }

    private void Stab()
    {
        var damage = Stab(damage_per_stab, DamageElementHelpers.ToDamageType(element), element, is_unavoidable: true, damage_dealer);
        on_stab?.Invoke(damage);
        // Time beyond the interval is dropped, so one step lands at most one stab.
        time_elapsed = 0;
        num_stabs_completed++;
    }

    public override Sprite? GetIcon() => override_sprite ?? (causative_trait == TraitID.NONE ? null : TraitHelpers.GetIcon(causative_trait));
}
