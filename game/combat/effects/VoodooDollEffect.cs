using Engine;

namespace Vostle;

/// <summary>Whatever hits the victim hurts its companions too.</summary>
public sealed class VoodooDollEffect(float duration, float damage_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.VOODOO;

    /// <summary>What came from a doll is not passed on, or two dolls would bounce it for ever.</summary>
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (did_avoid || damage.type == DamageType.NONE || damage.traits.Contains(TraitID.VOODOO) || world_character.party is not { } party) return;
        using var members = Snapshot.Of(party.members);
        foreach (var member in members)
        {
            if (member == world_character) continue;
            var shared = new Damage(damage);
            shared.amount *= damage_multi;
            shared.secondary_amount *= damage_multi;
            shared.traits.Add(causative_trait);
            damage_dealer?.AttributeDamage(shared);
            member.TakeDamage(shared, false, false, null);
        }
    }
}
