/*
 * Refuses debuffs and answers a monster's attempt to place one by striking every member of that
 * monster's party. OnAttack feeds recent_hits, from which OnAddEffect later works out the damage
 * of the answer. Gold is stolen besides, but only when the owner is on the player's side.
 */
using Engine;

namespace Vostle;

/// <summary>Nobody curses it, and whoever tries pays with the whole party.</summary>
public sealed class Plunder : TraitImpl
{
    private readonly RecentHits recent_hits = new();
    private readonly Pickpocket pickpocket = new();
    /// <summary>Its blows are under way: curses that answer them bring no further ones.</summary>
    private bool is_plundering;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res) =>
        recent_hits.Note(damage);

    /// <summary>
    /// Refusing a debuff doesn't keep it from being answered, since OnAddEffect doesn't look at
    /// skip_for_afflictability.
    /// </summary>
    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect.GetEffectType() != StatusEffectType.DEBUFF;

    public override void OnAddEffect(StatusEffect effect, bool skip_for_stackability, bool skip_for_afflictability, WorldCharacter? from_who)
    {
        if (is_plundering || skip_for_stackability || effect.GetEffectType() != StatusEffectType.DEBUFF) return;
        // Debuffs without a source, or from anyone who is not a monster in a party, go unanswered.
        if (from_who is not { party: { } enemies, allegiance: CharacterAllegiance.MONSTER } || Body is not { } owner) return;
        is_plundering = true;
        // With fewer than four noted hits the base damage for strength stands in for the average.
        // An average of 50 times the multiplier of 2 deals 100 to each enemy.
        float amount = GetHelper<PlunderHelper>().GetDamageMulti(instance) * recent_hits.GetAverage(CharacterDataHelpers.GetDamageForStr(character.str));
        using (var all = Snapshot.Of(enemies.GetViewMembers()))
            foreach (var enemy in all)
            {
                enemy.TakeDamage(new(amount, DamageType.PHYSICAL, DamageElement.NONE) { traits = [TraitID.PLUNDER] }, false, false, owner);
                if (owner.allegiance == CharacterAllegiance.PLAYER) pickpocket.Steal(enemy.instance, GetHelper<PlunderHelper>().GetGoldMulti(instance), world);
            }
        NoteProc();
        is_plundering = false;
    }
}

public sealed class PlunderHelper : TraitInstanceHelper
{
    public float GetDamageMulti(TraitInstance instance) => 2;

    public float GetGoldMulti(TraitInstance instance) => 0.1f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetGoldMulti(instance)),
    };
}
