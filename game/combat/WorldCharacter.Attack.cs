namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>One swing. Without an override it strikes as its class does; a trait that strikes on its own passes its id.</summary>
    public void Attack(WorldCharacter target, DamageType override_damage_type = DamageType.NONE, TraitID causative_trait = TraitID.NONE) { }

    public Damage ApplyDamageFilter(Damage damage, CharacterInstance victim) => damage;

    public float ApplyTraitCritChance(float base_crit_rate) => base_crit_rate;

    public Damage ApplyTraitCritDamageFilter(Damage damage) => damage;

    /// <summary>The chance to hit.</summary>
    public float ApplyAccuracyFilter(Damage damage, float base_accuracy) => base_accuracy;

    /// <summary>How strongly it draws attacks.</summary>
    public float ApplyTraitAggroFilter(float base_aggro) => base_aggro;

    /// <summary>Swings a second.</summary>
    public float GetAttackSpeed() => (float)instance.atk_spd;
}
