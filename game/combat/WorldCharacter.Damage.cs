/*
 * Holds the victim's side of a hit: the steps that shape the incoming damage, the resistances, and
 * the hit points. The filters hand back the value they are given, and the two resistances are 0.
 * Hit points are not kept here but read from instance, so Init must have run first.
 */
namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>None when it refuses the hit. The record becomes the victim's own: hand over a copy.</summary>
    public TakeDamageResponse? TakeDamage(Damage damage, bool is_critical, bool is_miss, WorldCharacter? from_who) => null;

    public float ApplyBlocking(DamageType type, DamageElement element, float amount, float min_amount, float anti_resistance) => amount;

    public float ApplyPhysicalBlockingFilter(float base_blocking) => base_blocking;

    public float ApplyMagicalBlockingFilter(float base_blocking) => base_blocking;

    public Damage ApplyIncomingDamageFilter(Damage damage, WorldCharacter? attacker) => damage;

    /// <summary>
    /// Damage is a class, so the caller gets back the same record: a later change to the result
    /// also changes the argument.
    /// </summary>
    public Damage ApplyResistance(Damage damage, WorldCharacter? attacker) => damage;

    public Damage ApplyLateIncomingDamageFilter(Damage damage, WorldCharacter? attacker) => damage;

    public float ApplyTraitAvoidChance(float avoid_chance) => avoid_chance;

    public float GetPhysicalResistance(WorldCharacter? attacker) => 0;

    public float GetMagicalResistance(WorldCharacter? attacker) => 0;

    public float PierceResistance(float resistance, float anti_resistance) => resistance;

    public float GetDefenseBonusFromTributes() => 1;

    public float GetTraitHPBoost() => 1;

    /// <summary>
    /// Reads the instance on every call, so a write to instance.hp, as after a revival, shows at
    /// once.
    /// </summary>
    public long GetHP() => instance.hp;

    public long GetMaxHP() => instance.max_hp;

    /// <summary>Notes damage that it dealt.</summary>
    public void AttributeDamage(Damage damage) { }
}
