/*
 * Lets a trait's successful attacks inflict bleeding. OnAttack asks the condition about a struck
 * target, then has the helper build the wound and adds it to the target's world character. The
 * helper H holds the numbers, which subclasses override, and feeds the same numbers to the
 * description. The condition and on_stab are open fields, so a trait can change when it bleeds or
 * follow the stabs without overriding OnAttack.
 */
namespace Vostle;

/// <summary>Makes whom its owner strikes bleed: by chance, unless a trait has a condition of its own.</summary>
public abstract class Bleeder<H> : TraitImpl where H : BleederHelper
{
    /// <summary>Whether the struck monster bleeds, by the hit and by whether that was critical.</summary>
    public Func<CharacterInstance, Damage, bool, bool> condition;
    /// <summary>Called with the damage of every stab.</summary>
    public Action<Damage>? on_stab;

    /// <summary>
    /// Sets the default condition, which ignores target, hit and critical and only rolls the
    /// helper's chance. A subclass with its own condition must set it after calling this, or it is
    /// overwritten.
    /// </summary>
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        condition = (_, _, _) => Roll(GetHelper<H>().GetBleedChance(instance));
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // A missing response fails this test as well as an avoided attack, so neither causes a
        // wound.
        if (take_dmg_res is not { did_avoid: false }) return;
        var (helper, dealer) = (GetHelper<H>(), Body);
        foreach (var target in targets)
        {
            if (!condition(target, damage, is_critical)) return;
            // Noted once the condition holds, even if the target then has no world character to
            // bleed.
            NoteProc();
            if (world.GetWorldCharacter(target.id) is { } victim) victim.AddEffect(helper.MakeWound(instance, victim, dealer, on_stab), dealer);
        }
    }
}

public abstract class BleederHelper : TraitInstanceHelper
{
    public virtual float GetBleedChance(TraitInstance instance) => 0.2f;

    public virtual float GetBleedDuration(TraitInstance instance) => 10;

    public virtual float GetBleedDamagePercent(TraitInstance instance) => 0.08f;

    public virtual float GetBossBleedDamagePercent(TraitInstance instance) => 0.08f;

    public virtual float GetSelfStabDamagePercent(TraitInstance instance) => 0.2f;

    /// <summary>
    /// Chooses the first stab's share by whether the victim is a boss. The two are overridden
    /// apart: BloodthirstyHelper raises the common one to 0.12, while its bosses stay at 0.08.
    /// </summary>
    public BleedingEffect MakeWound(TraitInstance instance, WorldCharacter victim, WorldCharacter? dealer, Action<Damage>? on_stab = null)
    {
        float first = victim.IsBoss() ? GetBossBleedDamagePercent(instance) : GetBleedDamagePercent(instance);
        return new(GetBleedDuration(instance), first, GetSelfStabDamagePercent(instance), on_stab, dealer, instance.trait_id);
    }

    /// <summary>
    /// The keys are the names that descriptions use. ChoosyBleederHelper copies this dictionary and
    /// adds its own entry, so a key added here reaches those traits too.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["bleed_chance"] = TraitDescriptionFormat.Percent(GetBleedChance(instance)),
        ["bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBleedDamagePercent(instance)),
        ["boss_bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBossBleedDamagePercent(instance)),
        ["self_damage_percent"] = TraitDescriptionFormat.Percent(GetSelfStabDamagePercent(instance)),
        ["bleed_duration"] = GetBleedDuration(instance).ToString(),
    };
}
