using static Vostle.CharacterPersonality;

namespace Vostle;

/// <summary>What beating a floor of the tower pays, the same in every tower dimension but for better dummies.</summary>
public static class TowerRewards
{
    private static readonly (CharacterPersonality[] characters, int gems)[] rewards =
    [
        .. Group(LESSER_DUMMY_RARE,      GREATER_DUMMY_RARE,      10, 0),
        .. Group(LESSER_DUMMY_EPIC,      GREATER_DUMMY_EPIC,      20, 0),
        .. Group(LESSER_DUMMY_LEGENDARY, GREATER_DUMMY_LEGENDARY, 25, 0),
        .. Group(LESSER_DUMMY_MASTER,    GREATER_DUMMY_MASTER,    30, 100),
    ];

    private static (CharacterPersonality[], int)[] Group(CharacterPersonality lesser, CharacterPersonality greater, int gems, int last_gems) =>
    [
        ([lesser],           gems),
        ([lesser, lesser],   gems),
        ([greater],          gems),
        ([lesser, greater],  gems),
        ([greater, greater], last_gems),
    ];

    /// <summary>A new record that the caller may change; none beyond the last floor.</summary>
    public static TowerLevelRewards? GetRewardsForFloorIdx(WorldChunkIndex wci)
    {
        if (wci.distance_idx >= rewards.Length) return null;
        var (characters, gems) = rewards[wci.distance_idx];
        return new() { characters = [.. characters.Select(dummy => Promote(dummy, wci.depth_idx))], gems = gems };
    }

    private static CharacterPersonality Promote(CharacterPersonality dummy, int depth_idx)
    {
        if (depth_idx > 0)
            dummy = dummy switch { LESSER_DUMMY_RARE => LESSER_DUMMY_EPIC, GREATER_DUMMY_RARE => GREATER_DUMMY_EPIC, _ => dummy };
        if (depth_idx > 1)
            dummy = dummy switch { LESSER_DUMMY_EPIC => LESSER_DUMMY_LEGENDARY, GREATER_DUMMY_EPIC => GREATER_DUMMY_LEGENDARY, _ => dummy };
        return dummy;
    }
}

public sealed class TowerLevelRewards
{
    public List<CharacterPersonality> characters = [];
    public long gold;
    public long gems;
}
