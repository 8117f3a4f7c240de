using Engine;

namespace Vostle;

/// <summary>Something that holds a monster for a while. It starts when it is added to its victim.</summary>
public abstract class StatusEffect(StatusEffectType type, bool is_stackable, TraitID causative_trait)
{
    public readonly bool is_stackable = is_stackable;
    public readonly StatusEffectType type = type;
    /// <summary>The trait behind the effect, for the icon and the tags of its damage.</summary>
    public readonly TraitID causative_trait = causative_trait;
    public bool is_finished;
    /// <summary>The victim.</summary>
    public WorldCharacter world_character;

    public virtual void Init(WorldCharacter world_character)
    {
        this.world_character = world_character;
        OnInit();
    }

    public virtual void OnInit() { }

    public virtual void Step(float dt) { }

    public virtual bool CanAfflict(CharacterInstance character) => true;

    public virtual void OnFinish() { }

    /// <summary>The victim has swung, hit or miss.</summary>
    public virtual void OnAttack(WorldCharacter target, Damage damage) { }

    public virtual float GetDamageMultiplier() => 1;

    public virtual Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim) => damage;

    public virtual Damage IncomingDamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance? attacker) => damage;

    public virtual void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who) { }

    public virtual float AttackSpeedFilter(float attack_speed) => attack_speed;

    public virtual float AccuracyFilter(float accuracy) => accuracy;

    public virtual long IncomingHealFilter(long heal) => heal;

    public virtual float ResistanceFilter(float resistance) => resistance;

    public virtual List<CharacterInstance> GetTargets(PartyInstance? party) => [];

    public virtual bool IsFinished() => is_finished;

    public virtual TraitID GetCausativeTrait() => causative_trait;

    public virtual Sprite? GetIcon() => null;

    public bool IsStackable() => is_stackable;

    public StatusEffectType GetEffectType() => type;

    /// <summary>An effect that has ended never begins again.</summary>
    public void SetFinished(bool val)
    {
        if (is_finished) return;
        is_finished = val;
        if (val) OnFinish();
    }

    /// <summary>Hurts its victim.</summary>
    protected Damage Stab(float amount, DamageType type, DamageElement element, bool is_unavoidable, WorldCharacter? damage_dealer)
    {
        var damage = new Damage(amount, type, element) { is_unavoidable = is_unavoidable };
        if (causative_trait != TraitID.NONE) damage.traits.Add(causative_trait);
        world_character.TakeDamage(damage, false, false, damage_dealer);
        return damage;
    }
}
