/*
 * GetTargets lets the run go on from place to place until a roll fails, and stores the places
 * reached. Damage, icon and proc are then read from these places, so they hold for the latest run
 * only.
 */
namespace Vostle;

/// <summary>Runs down the enemy party, ever harder, as far as luck carries it.</summary>
public sealed class Trample : Chooser
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Place 1 belongs to one victim at most, so a long run isn't noted again for each further
        // enemy.
        if (GetPlace(targets[0]) == 1) NoteProc();
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // TakeWhile ends at the first failed roll: the second enemy is reached with a chance of
        // 0.4, the third with 0.4 * 0.4 = 0.16. The rolls happen only while GetTargetsAt walks
        // through the places.
        return party == null || count < 2 ? [] : TraitImplUtils.GetTargetsAt(Enumerable.Range(0, count).TakeWhile(JoinsIn), party, party_idx_cache, world);

        // A monster without a record is passed over without a roll.
        bool JoinsIn(int place) =>
            place == 0 || world.GetCharacterInstance(party.GetIthLivingMember(place, world)) == null || Roll(GetHelper<TrampleHelper>().GetChance(instance));
    }

    protected override bool IsMarked(CharacterInstance victim) => GetPlace(victim) > 0;

    /// <summary>
    /// Doubles with each place: 1 for the front, then 2, 4, 8.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? MathF.Pow(GetHelper<TrampleHelper>().GetDamageMultiplier(instance), GetPlace(victim)) : 1;
}

public sealed class TrampleHelper : TraitInstanceHelper
{
    /// <summary>
    /// Counted from 0, and used for the description alone, where it gives 2^4 = 16; the boost
    /// itself has no such cap.
    /// </summary>
    private const int last_place = 4;

    public float GetChance(TraitInstance instance) => 0.4f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_multi"] = TraitDescriptionFormat.Percent(MathF.Pow(GetDamageMultiplier(instance), last_place)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
