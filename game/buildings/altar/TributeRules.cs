namespace Vostle;

/// <summary>Which monsters a tribute takes. The collection asks this too, before an altar stands.</summary>
public static class TributeRules
{
    public static int GetNumTributesUnlocked(int altar_level) => altar_level switch
    {
        < 1 => 0,
        < 2 => 10,
        < 4 => 30,
        < 7 => 50,
        < 10 => 75,
        _ => 100,
    };

    /// <summary>The members that the candidates leave unmet.</summary>
    public static List<TributeDefMember> ApplySelected(VostleProfileModel profile, TributeDef def, IEnumerable<CharacterInstance> candidates) =>
        [.. def.characters.Zip(FindGivers(profile, def, candidates)).Where(static pair => pair.Second == null).Select(static pair => pair.First)];

    /// <summary>Who can be given for each member, if anybody can. The least rare are taken first, dummies where the kind is missing.</summary>
    public static List<CharacterInstance?> FindGivers(VostleProfileModel profile, TributeDef def, IEnumerable<CharacterInstance> candidates)
    {
        var left = candidates.Where(candidate => !candidate.is_locked && candidate.id != profile.data.fusion_target_id)
            .OrderBy(candidate => candidate.def.rarity).ToList();
        var givers = new List<CharacterInstance?>();
        foreach (var member in def.characters)
        {
            int idx = left.FindIndex(candidate => candidate.def.personality == member.personality && !profile.IsInAnyParty(candidate.id));
            if (idx < 0)
            {
                var rarity = CharacterDefStore.Get(member.personality).rarity;
                idx = left.FindIndex(candidate => candidate.IsDummy() && candidate.def.rarity >= rarity);
            }
            givers.Add(idx < 0 ? null : left[idx]);
            if (idx >= 0) left.RemoveAt(idx);
        }
        return givers;
    }
}
