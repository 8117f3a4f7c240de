/*
 * Works out how much of a hit the body's resistances take away. ApplyResistance asks the traits of
 * the whole team for a physical and a magical resistance, folds in tributes, milestones and
 * potion, and passes the result through the status effect filter. Only then is the attacker's
 * piercing subtracted, so it works on the combined figure. Resistances are shares: 0 changes
 * nothing, 1 stops everything, and below 0 the hit grows.
 */
namespace Vostle;

public partial class WorldCharacter
{
    public Damage ApplyResistance(Damage damage, WorldCharacter? attacker)
    {
        bool is_players = allegiance == CharacterAllegiance.PLAYER;
        float tributes = GetDefenseBonusFromTributes();
        float milestones = AdBoosts?.GetMilestoneResistBoost(instance) ?? 0;
        float potion = is_players && world.def_multi.modifiers.Count > 0 ? BuildingBoosts.ApothecaryShield(world.def_multi.GetValue()) : 1;
        // Each layer shrinks what still gets through: resistance 0.5 with tributes 0.2 gives 1 -
        // 0.5 * 0.8 = 0.6. A potion factor of 1 changes nothing.
        float All(float resistance)
        {
            resistance = 1 - (1 - resistance) * (1 - tributes) * (1 - milestones);
            return ApplyStatusEffectResistanceFilter(1 - (1 - resistance) * potion);
        }

        float physical = All(GetPhysicalResistance(attacker)), magical = All(GetMagicalResistance(attacker));
        float Of(DamageType type) => type == DamageType.PHYSICAL ? physical : magical;

        // Resistance 0.6 pierced by 0.2 turns 100 into 60. Least is the floor here; the secondary
        // amount has none.
        if (damage.type is DamageType.PHYSICAL or DamageType.MAGICAL)
            damage.amount = Math.Max(damage.Least, damage.amount - damage.amount * PierceResistance(Of(damage.type), damage.anti_resistance));
        if (damage.secondary_type is DamageType.PHYSICAL or DamageType.MAGICAL)
            damage.secondary_amount -= PierceResistance(Of(damage.secondary_type), damage.secondary_anti_resistance) * damage.secondary_amount;
        return damage;
    }

    public float GetPhysicalResistance(WorldCharacter? attacker)
    {
        float gap = 1, weakness = 0;
        foreach (var trait in AskTeam()) Combine(trait.GetPhysicalResistance(instance, attacker?.instance), ref gap, ref weakness);
        // Two resistances of 0.5 and a weakness of -0.2 give 1 - 0.25 - 0.2 = 0.55.
        return 1 - gap + weakness;
    }

    public float GetMagicalResistance(WorldCharacter? attacker)
    {
        float gap = 1, weakness = 0;
        foreach (var trait in AskTeam()) Combine(trait.GetMagicalResistance(instance, attacker?.instance), ref gap, ref weakness);
        return 1 - gap + weakness;
    }

    /// <summary>Resistances multiply what still gets through; weaknesses add up.</summary>
    private static void Combine(float resistance, ref float gap, ref float weakness)
    {
        if (resistance > 0) gap *= 1 - resistance;
        else weakness += resistance;
    }

    /// <summary>A weakness can't be pierced.</summary>
    public float PierceResistance(float resistance, float anti_resistance) =>
        Math.Min(1, resistance > 0 ? Math.Max(0, resistance - anti_resistance) : resistance);

    public float GetDefenseBonusFromTributes()
    {
        if (allegiance != CharacterAllegiance.PLAYER || party?.altar_impl == null) return 0;
        float factor = BuildingBoosts.AltarDefenceFactor(), gap = 1;
        // A boost of 1 is neutral. With factor 0.5, two boosts of 1.2 leave 0.9 * 0.9, a bonus of
        // 0.19.
        foreach (var effect in party.GetActiveTributeEffects().Values) gap *= 1 - factor * (effect.GetDefenseBoost(instance) - 1);
        return 1 - gap;
    }
}
