/*
 * After a hit that wasn't avoided, one roll decides whether the first target gets a
 * VoodooDollEffect, with the trait's bearer as its dealer. VoodooHelper supplies chance, duration
 * and multiplier to both the effect and the description, so a number changed there changes in
 * both.
 */
namespace Vostle;

/// <summary>Makes a voodoo doll of whom it hits: the others of its party feel what it feels.</summary>
public sealed class Voodoo : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<VoodooHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        // A victim alone in its party is left out, for nobody else could feel the effect. Without
        // a body for the bearer there is no dealer, and nothing happens either.
        if (world.GetWorldCharacter(targets[0].id) is not { party.members.Count: > 1 } victim || Body is not { } dealer) return;
        victim.AddEffect(new VoodooDollEffect(helper.GetDuration(instance), helper.GetDamageMultiplier(instance), dealer, TraitID.VOODOO), dealer);
        NoteProc();
    }
}

public sealed class VoodooHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.2f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
