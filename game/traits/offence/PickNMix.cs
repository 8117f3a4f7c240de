/*
 * Boosts damage by the number of different tribes in the attacker's party, counted as bits in a
 * mask.
 */
using System.Numerics;

namespace Vostle;

/// <summary>Everybody strikes harder for every tribe in the party.</summary>
public sealed class PickNMix : TraitImpl
{
    /// <summary>Stands for all who have no tribe: they count as one more.</summary>
    private const uint no_tribe = 1u << 31;

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim)
    {
        // Looks up the subject's party, not the carrier's; a subject without one gets no boost.
        if (world.GetWorldCharacter(subject.id)?.party is not { } party) return 1;
        uint tribes = 0;
        // Each tribe must be a single bit to count once. A value with all bits set would count as
        // 32, so it is swapped for the otherwise separate top bit.
        foreach (var member in party.GetInstanceMembers()) tribes |= (uint)member.def.tribe == uint.MaxValue ? no_tribe : (uint)member.def.tribe;
        int count = BitOperations.PopCount(tribes);
        // One tribe alone earns nothing; two at 0.0175 each give 1.035.
        return count >= 2 ? 1 + GetHelper<PickNMixHelper>().GetDamageMultiplier(instance) * count : 1;
    }
}

public sealed class PickNMixHelper : TraitInstanceHelper
{
    /// <summary>
    /// Used only for the max_boost figure in the description.
    /// </summary>
    private const int most_tribes = 4;

    public override float GetDamageMultiplier(TraitInstance instance) => GetAbilityFloat(0.0175f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Boost(GetDamageMultiplier(instance)),
        ["max_boost"] = TraitDescriptionFormat.Boost(most_tribes * GetDamageMultiplier(instance)),
    };
}
