/*
 * GetTargets rolls how far the whip runs and stores each enemy's place; the boost, the icon and
 * the vanishing all read that store. OnAttack hides the bearer once the crack was long enough, and
 * Vanisher brings it back.
 */
namespace Vostle;

/// <summary>Its whip runs along the enemy party, ever harder. After a good crack it vanishes.</summary>
public sealed class WhipCrack : Vanisher
{
    /// <summary>Enemies that a crack has to reach before it vanishes.</summary>
    private const int good_crack = 3;

    /// <summary>
    /// Kept here because the class descends from Vanisher and so lacks Chooser's cache.
    /// </summary>
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // While invisible it makes no choice, and the cleared cache gives every victim place 0,
        // hence no boost and no icon.
        if (party == null || is_invisible || count < 2) return [];
        // The front is reached without a roll, the second enemy with a chance of 0.5, the third
        // with 0.25. Nothing is rolled until GetTargetsAt goes through the sequence.
        var reached = Enumerable.Range(0, count).TakeWhile(place => place == 0 || Roll(GetHelper<WhipCrackHelper>().GetTransmissionChance(instance)));
        return TraitImplUtils.GetTargetsAt(reached, party, party_idx_cache, world);
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && GetPlace(victim) > 0) damage.traits.Add(TraitID.WHIP_CRACK);
        return damage;
    }

    /// <summary>
    /// 2 to the power of the place: 1, 2, 4 for the first three enemies.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? MathF.Pow(GetHelper<WhipCrackHelper>().GetDamageMultiplier(instance), GetPlace(victim)) : 1;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Only the strike on place 1 can set it off, so one crack doesn't ask again for each
        // victim. The whole crack is already in the cache by then: places 0, 1 and 2 make the
        // three that are needed.
        if (!is_invisible && GetPlace(targets[0]) == 1 && party_idx_cache.Count >= good_crack) Vanish(GetHelper<WhipCrackHelper>().GetDuration(instance));
    }

    /// <summary>The victim's place: 0 for the front, and for all whom the whip didn't reach.</summary>
    private int GetPlace(CharacterInstance victim) => party_idx_cache.GetValueOrDefault(victim.id);
}

public sealed class WhipCrackHelper : TraitInstanceHelper
{
    /// <summary>
    /// Serves the description's maximum only, 2^4 = 16.
    /// </summary>
    private const int last_place = 4;

    public float GetDuration(TraitInstance instance) => 1;

    public float GetTransmissionChance(TraitInstance instance) => 0.5f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_multi"] = TraitDescriptionFormat.Percent(MathF.Pow(GetDamageMultiplier(instance), last_place)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
