/*
 * Makes the victim stab itself, once when the wound opens and again on each attack until the
 * effect is finished. Both ways go through Bleed, which deals the stab in the dealer's name and
 * hands the result to on_stab.
 */
namespace Vostle;

/// <summary>Whoever bleeds hurts itself with every swing.</summary>
public sealed class BleedingEffect(
    double duration, float first_stab_multiplier, float self_stab_multiplier, Action<Damage>? on_stab, WorldCharacter? damage_dealer, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.AFFLICTION, true, causative_trait)
{
    /// <summary>The largest part of all its health that a swing costs.</summary>
    private const float most_of_max_hp = 0.6f;

    protected override TraitID FallbackIcon => TraitID.REND;

    public override void OnInit()
    {
        // A victim that already bleeds gets no second opening stab, so stacked wounds can't each
        // take a share of its current health.
        if (!world_character.active_effects.Any(effect => effect is BleedingEffect && effect != this)) Bleed(first_stab_multiplier * world_character.GetHP());
    }

    public override void OnAttack(WorldCharacter target, Damage damage)
    {
        if (!IsFinished()) Bleed(Math.Min(damage.GetTotal() * self_stab_multiplier, most_of_max_hp * world_character.GetMaxHP()));
    }

    private void Bleed(float amount)
    {
        var stab = Stab(amount, DamageType.NONE, DamageElement.BLEED, true, damage_dealer);
        on_stab?.Invoke(stab);
    }

    /// <summary>Gored monsters rage: once, however many wounds they have.</summary>
    public override float AttackSpeedFilter(float attack_speed)
    {
        // Only the newest GORE effect doubles the speed: two give 2 times, not 4.
        bool is_last_gore = causative_trait == TraitID.GORE
            && world_character.active_effects.FindLast(effect => effect.causative_trait == TraitID.GORE) == this;
        return is_last_gore && !IsFinished() ? attack_speed * 2 : attack_speed;
    }
}
