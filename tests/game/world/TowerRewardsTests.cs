/*
 * Pins the tower's reward table by depth and floor, its end, and the independence of the lists it
 * hands out.
 */
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class TowerRewardsTests
{
    /// <summary>
    /// Floors count from zero, so 4 is the fifth. A dummy named twice is paid twice, and gold stays
    /// at zero throughout.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 0, GREATER_DUMMY_RARE, GREATER_DUMMY_RARE)]
    [InlineData(1, 0, 10, LESSER_DUMMY_EPIC)]
    [InlineData(1, 8, 20, LESSER_DUMMY_EPIC, GREATER_DUMMY_EPIC)]
    [InlineData(2, 3, 10, LESSER_DUMMY_LEGENDARY, GREATER_DUMMY_LEGENDARY)]
    [InlineData(5, 19, 100, GREATER_DUMMY_MASTER, GREATER_DUMMY_MASTER)]
    public void Deeper_floors_pay_better_dummies(int depth, int floor, int gems, params CharacterPersonality[] dummies)
    {
        var rewards = TowerRewards.GetRewardsForFloorIdx(new(depth, floor, WorldID.TOWER))!;
        Assert.Equal(dummies, rewards.characters);
        Assert.Equal((gems, 0), (rewards.gems, rewards.gold));
    }

    /// <summary>
    /// Floor 19 is the last with a reward; 20 gives null, not an empty reward.
    /// </summary>
    [Fact]
    public void Beyond_the_last_floor_there_is_none() => Assert.Null(TowerRewards.GetRewardsForFloorIdx(new(0, 20, WorldID.TOWER)));

    /// <summary>
    /// Clearing one answer's list must not empty the next answer for the same floor.
    /// </summary>
    [Fact]
    public void A_caller_may_change_what_it_was_given()
    {
        var first_floor = new WorldChunkIndex(0, 0, WorldID.TOWER);
        TowerRewards.GetRewardsForFloorIdx(first_floor)!.characters.Clear();
        Assert.Equal([LESSER_DUMMY_RARE], TowerRewards.GetRewardsForFloorIdx(first_floor)!.characters);
    }
}
