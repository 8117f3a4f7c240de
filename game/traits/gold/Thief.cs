/*
 * Lets a landed hit by a player's character steal gold from a monster; OnAttack decides whether,
 * and Pickpocket how much.
 */
namespace Vostle;

/// <summary>A player's thief finds some of the gold that a monster is worth.</summary>
public sealed class Thief : TraitImpl
{
    /// <summary>
    /// Keeps its count per victim for as long as this trait lives, so the limit spans many attacks.
    /// </summary>
    private readonly Pickpocket pickpocket = new();

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<ThiefHelper>();
        if (take_dmg_res is not { did_avoid: false } || Body?.allegiance != CharacterAllegiance.PLAYER || !Roll(helper.GetStealChance(instance))) return;
        // A target no longer found in the world gives null here and is turned away like a
        // non-monster.
        if (targets.Count == 0 || world.GetWorldCharacter(targets[0].id)?.allegiance != CharacterAllegiance.MONSTER) return;
        NoteProc();
        pickpocket.Steal(targets[0], helper.GetStealRatio(instance), world);
    }
}

public sealed class ThiefHelper : TraitInstanceHelper
{
    public float GetStealChance(TraitInstance instance) => 0.3f;

    /// <summary>
    /// Pickpocket rounds up: from a worth of 10, 2.5 becomes 3 gold.
    /// </summary>
    public float GetStealRatio(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetStealChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetStealRatio(instance)),
    };
}
