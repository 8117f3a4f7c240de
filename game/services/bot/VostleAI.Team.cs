namespace Vostle;

/// <summary>Who fights, and with which traits.</summary>
public partial class VostleAI
{
    private static readonly TraitID[] healing = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.OPTIMIZED_HEAL];

    /// <summary>
    /// A rarer monster grows faster, so it takes the place of the least rare one: the others carry it until it has caught up.
    /// One place a visit, and never the last healer's. Only rare ones are worth having twice.
    /// </summary>
    private void ImproveTeam(PartyInstance team)
    {
        var members = team.members.Select(Profile.GetCharacterInstance).OfType<CharacterInstance>().ToList();
        var spare = Profile.data.character_inventory.Where(one => Profile.CanSpare(one) && !one.IsDummy()
            && (one.def.rarity >= CharacterRarity.LEGENDARY || !members.Exists(member => member.def == one.def))).MaxBy(Rate);
        if (spare == null) return;
        if (members.Count < PartyInstance.max_members)
        {
            Profile.AddCharacterToParty(Profile.data.active_party_id, members.Count, spare.id);
            return;
        }
        double average = members.Average(static one => one.level);
        var healers = members.FindAll(Heals);
        var weakest = members.Where(one => healers.Count != 1 || one != healers[0] || Heals(spare)).MinBy(Rate)!;
        if (spare.def.rarity <= weakest.def.rarity || members.Exists(one => one.level < average / 3)) return;
        Profile.ReplaceCharacterInParty(Profile.data.active_party_id, team.members.IndexOf(weakest.id), spare.id);
    }

    private static bool Heals(CharacterInstance one) => healing.Any(one.HasTrait);

    /// <summary>Among equals, whoever has dealt and healed most.</summary>
    private static (CharacterRarity, float, long) Rate(CharacterInstance one) => (one.def.rarity, one.last_dps + one.last_hps, one.level);

    /// <summary>The rarest that anybody can teach. The places of a legendary monster are too good for a common one.</summary>
    private void LearnTraits(CharacterInstance one)
    {
        if (one.traits.Count >= CharacterDataHelpers.GetDesiredNumSlots(one.def, one.fusion_level)) return;
        var (donor, trait) = Profile.data.character_inventory.Where(other => other != one && other.def.rarity < CharacterRarity.EPIC && CanSpare(other))
            .SelectMany(other => one.GetTraitsLearnableFrom(other).Select(trait => (other, trait)))
            .Where(offer => one.def.rarity < CharacterRarity.LEGENDARY || RarityOf(offer.trait) > TraitRarity.COMMON)
            .OrderByDescending(static offer => RarityOf(offer.trait)).ThenBy(static offer => offer.other.def.rarity).FirstOrDefault();
        if (donor != null) Profile.LearnTrait(one.id, donor, trait, do_consume: true);
    }

    private static TraitRarity RarityOf(TraitInstance trait) => TraitDefStore.Get(trait.trait_id).rarity;
}
