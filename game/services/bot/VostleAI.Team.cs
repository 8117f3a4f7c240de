namespace Vostle;

/// <summary>Who fights, and with which traits.</summary>
public partial class VostleAI
{
    private static readonly TraitID[] healing = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.OPTIMIZED_HEAL];

    /// <summary>The first team, which gets the gold.</summary>
    private static List<CharacterInstance> Team => GetMembers(Profile.GetParty(0));

    private static List<CharacterInstance> GetMembers(PartyInstance team) => [.. team.members.Select(Profile.GetCharacterInstance).OfType<CharacterInstance>()];

    /// <summary>
    /// A rarer or fused monster grows faster, so it takes the place of the one that grows least: the others carry it until it has caught up.
    /// One place a visit, and somebody must heal. Only rare ones are worth having twice.
    /// </summary>
    private void ImproveTeam()
    {
        var members = Team;
        var healers = members.FindAll(Heals);
        var others = Profile.GetUnlockedParties().Skip(1).ToList();
        var candidates = Profile.data.character_inventory.FindAll(one => !one.IsDummy()
            && (Profile.CanSpare(one) || others.Exists(team => team.members.Contains(one.id)))
            && members.Count(member => member.def == one.def) < (one.def.rarity >= CharacterRarity.LEGENDARY ? 2 : 1));
        var spare = (healers.Count == 0 ? candidates.Where(Heals).MaxBy(Rate) : null) ?? candidates.MaxBy(Rate);
        if (spare == null) return;
        if (members.Count < PartyInstance.max_members)
        {
            Profile.AddCharacterToParty(PartyID.PARTY_0, members.Count, spare.id);
            return;
        }
        double average = members.Average(static one => one.level);
        var weakest = members.Where(one => healers.Count != 1 || one != healers[0] || Heals(spare)).MinBy(Rate)!;
        bool is_better = IsWorthRaising(spare, weakest) || healers.Count == 0 && Heals(spare) && GetGrowth(spare) == GetGrowth(weakest);
        if (!is_better || members.Exists(one => one.level < average / 3)) return;
        Profile.ReplaceCharacterInParty(PartyID.PARTY_0, Profile.GetParty(0).members.IndexOf(weakest.id), spare.id);
        foreach (var team in others.Where(team => team.members.Contains(spare.id)))
            Profile.ReplaceCharacterInParty(PartyIDHelpers.ToPartyID(Profile.GetPartyIdx(team)), team.members.IndexOf(spare.id), weakest.id);
    }

    /// <summary>All its levels must be paid anew. Of the same rarity, that takes too long unless it grows twice as fast.</summary>
    private static bool IsWorthRaising(CharacterInstance spare, CharacterInstance weakest) =>
        GetGrowth(spare) > GetGrowth(weakest) && (spare.def.rarity > weakest.def.rarity || GetGrowth(spare) >= 2 * GetGrowth(weakest));

    /// <summary>Whoever took over on the last journey has stayed on the map, and would meet the next boss alone.</summary>
    public bool IsFirstTeamOut()
    {
        if (Profile.data.active_party_id == PartyID.PARTY_0) return true;
        play_scene.ChangePlayerParty(0, null, null);
        return false;
    }

    /// <summary>The other teams take over when the first one has fallen. Whoever had to leave that one is still good for them.</summary>
    private void FillOtherTeams()
    {
        foreach (var team in Profile.GetUnlockedParties().Skip(1).Where(static team => team.members.Count < PartyInstance.max_members))
            if (Profile.data.character_inventory.Where(one => CanSpare(one) && !one.IsDummy()).MaxBy(static one => one.level * GetGrowth(one)) is { } best)
                Profile.AddCharacterToParty(PartyIDHelpers.ToPartyID(Profile.GetPartyIdx(team)), team.members.Count, best.id);
    }

    private static bool Heals(CharacterInstance one) => healing.Any(one.HasTrait);

    /// <summary>How much each level brings.</summary>
    private static int GetGrowth(CharacterInstance one) => CharacterDataHelpers.ToPowerMulti(one.def.rarity) * one.fusion_quality;

    /// <summary>Among equals, whoever has dealt and healed most.</summary>
    private static (int, float, long) Rate(CharacterInstance one) => (GetGrowth(one), one.last_dps + one.last_hps, one.level);

    /// <summary>
    /// Learns the rarest trait that anybody can teach. The places of a legendary monster are too good for a common one,
    /// unless the team needs somebody strong who heals.
    /// </summary>
    private void LearnTraits(CharacterInstance one)
    {
        if (one.traits.Count >= CharacterDataHelpers.GetDesiredNumSlots(one.def, one.fusion_level)) return;
        bool is_healer_wanted = !Team.Exists(other => Heals(other) && GetGrowth(other) >= GetGrowth(one));
        TraitRarity GetValue(TraitInstance trait) => is_healer_wanted && healing.Contains(trait.trait_id) ? TraitRarity.RARE + 1 : RarityOf(trait);
        var (donor, trait) = Profile.data.character_inventory.Where(other => other != one && other.def.rarity < CharacterRarity.EPIC && CanSpare(other))
            .SelectMany(other => one.GetTraitsLearnableFrom(other).Select(trait => (other, trait)))
            .Where(offer => one.def.rarity < CharacterRarity.LEGENDARY || GetValue(offer.trait) > TraitRarity.COMMON)
            .OrderByDescending(offer => GetValue(offer.trait)).ThenBy(static offer => offer.other.def.rarity).FirstOrDefault();
        if (donor != null) Profile.LearnTrait(one.id, donor, trait, do_consume: true);
    }

    private static TraitRarity RarityOf(TraitInstance trait) => TraitDefStore.Get(trait.trait_id).rarity;
}
