using Engine;

namespace Vostle;

/// <summary>
/// What a trait does, for one monster in the world. Hooks with an <c>interrogator</c>, <c>subject</c> or <c>asker</c> are asked
/// for every member of the party: a trait that serves only its owner compares that one with <see cref="character"/>.
/// </summary>
public abstract class TraitImpl
{
    public TraitInstance instance;
    public World world;
    /// <summary>The owner.</summary>
    public CharacterInstance character;
    /// <summary>The number on its icon.</summary>
    public int counter;

    /// <summary>The owner's body, while it is in the world.</summary>
    protected WorldCharacter? Body => world.GetWorldCharacter(character.id);

    protected static bool Roll(float chance) => EngineRandom.Value <= chance;

    /// <summary>Whoever stands with this monster now, itself included. Nobody when it has just died.</summary>
    protected List<WorldCharacter> GetPartyOf(CharacterInstance member) => [.. world.GetWorldCharacter(member.id)?.party?.GetViewMembers() ?? []];

    /// <summary>Overrides call the base first.</summary>
    public virtual void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        this.instance = instance;
        this.character = character;
        this.world = world;
    }

    /// <summary>The owner has forgotten the trait, perhaps in the middle of what it does.</summary>
    public virtual void OnUnlearn() { }

    /// <summary>To be called whenever it fires: its icon lights up.</summary>
    public virtual void NoteProc() => Hub.Publish(new TraitProcMessage(instance.trait_id, character.id));

    public virtual void SetCounter(int i)
    {
        counter = i;
        Hub.Publish(new TraitCounterMessage(instance.trait_id, character.id, i));
    }

    public virtual int GetCounter() => counter;

    /// <summary>After each attack of the owner on one target, whose answer is none when it refused the hit.</summary>
    public virtual void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res) { }

    /// <summary>Called before anything softens the hit; the damage is a copy.</summary>
    public virtual void OnBeforeTakeDamage(Damage damage, WorldCharacter? from_who) { }

    public virtual void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who) { }

    /// <summary>Called when the owner has killed somebody; the party is the victim's.</summary>
    public virtual void OnKill(CharacterInstance victim, WorldParty? party) { }

    /// <summary>The victim, who may be the owner, is still in its party.</summary>
    public virtual void OnPartyMemberDie(CharacterInstance victim) { }

    public virtual void OnEnemyPartyMemberDie(CharacterInstance victim) { }

    /// <summary>Called at every attempt. The effect is added only when both flags are false.</summary>
    public virtual void OnAddEffect(StatusEffect effect, bool skip_for_stackability, bool skip_for_afflictability, WorldCharacter? from_who) { }

    public virtual bool GetCanBeAfflictedBy(StatusEffect effect) => true;

    public virtual void Step(float dt) { }

    /// <summary>Whom the owner shall attack instead of the usual target.</summary>
    public virtual List<CharacterInstance> GetTargets(PartyInstance? party) => [];

    public virtual float AggroFilter(float aggro, CharacterInstance interrogator) => aggro;

    public virtual int GoldFilter(int gold) => gold;

    /// <summary>Asked after blocking and before resistance.</summary>
    public virtual Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker) => damage;

    /// <summary>Asked after resistance, when the hit lands.</summary>
    public virtual Damage LateIncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker) => damage;

    public virtual Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim) => damage;

    public virtual float GetCritChance(CharacterInstance interrogator) => 0;

    public virtual Damage CritDamageFilter(Damage crit_damage, CharacterInstance interrogator) => crit_damage;

    public virtual float GetAvoidChance(CharacterInstance interrogator) => 0;

    public virtual float CaptureRateFilter(float capture_rate, CharacterInstance potential_captive) => capture_rate;

    /// <summary>Changes how many points of a physical hit are blocked. <paramref name="potential_captive"/> is the party member that is hit.</summary>
    public virtual float PhysicalBlockingFilter(float resistance, CharacterInstance potential_captive) => resistance;

    /// <summary>As <see cref="PhysicalBlockingFilter"/>, for a magical hit.</summary>
    public virtual float MagicalBlockingFilter(float resistance, CharacterInstance potential_captive) => resistance;

    public virtual float AttackSpeedFilter(float speed, CharacterInstance subject) => speed;

    /// <summary>A part of the damage; below 0 it is a weakness.</summary>
    public virtual float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => 0;

    public virtual float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => 0;

    public virtual float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) => 1;

    public virtual float GetHPBoost(CharacterInstance subject) => 1;

    public virtual bool GetCanResurrect() => true;

    /// <summary>The trait's numbers.</summary>
    public T GetHelper<T>() where T : TraitInstanceHelper => (T)TraitInstanceHelpers.helpers[instance.trait_id];
}
