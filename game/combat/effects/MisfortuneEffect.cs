namespace Vostle;

/// <summary>Makes every hit on its victim worse, and ends with one that takes a part of its health.</summary>
public sealed class MisfortuneEffect(float duration, float damage_multi, float expiry_stab_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.FORTUNA;

    /// <summary>The stab at the effect's end is made worse, too.</summary>
    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance? attacker)
    {
        if (interrogator != world_character.instance) return damage;
        damage.amount *= damage_multi;
        damage.secondary_amount *= damage_multi;
        return damage;
    }

    public override void Step(float dt)
    {
        bool was_finished = IsFinished();
        base.Step(dt);
        if (was_finished || !IsFinished()) return;
        float share = world_character.IsBoss() ? expiry_stab_multi * 0.5f : expiry_stab_multi;
        Stab(share * world_character.GetMaxHP(), DamageType.NONE, DamageElement.BLEED, false, damage_dealer);
    }
}
