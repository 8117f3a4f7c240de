/*
 * Checks the table of formations, their texts, their mastery times and the test of whether a group
 * stands in one.
 */
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class FormationTests : ProfileFixture
{
    [Fact]
    public void Each_rarity_has_its_formations()
    {
        var all = FormationDefStore.GetRarityMap(unfound: false);
        // 40 + 30 + 20 + 10 make 100 definitions; id 99 is still found, while 100 gives null.
        Assert.Equal([40, 30, 20, 10], all.Values.Select(static defs => defs.Count));
        Assert.Equal([ANGEL, PHOENIX, DUKE_OF_NULL, PEGASUS], Members(99));
        Assert.Equal([CRYPT_LURKER, CRYPT_LURKER, CRYPT_LURKER, CRYPT_LURKER], Members(75));
        Assert.Null(FormationDefStore.Get(100));

        // Owning formation 0 takes it off the common ones not yet found: 40 becomes 39.
        Data.formations = [new() { formation_def_id = 0 }];
        Assert.Equal(39, FormationDefStore.GetRarityMap(unfound: true)[FormationRarity.COMMON].Count);
    }

    private static IEnumerable<CharacterPersonality> Members(int def_id) => FormationDefStore.Get(def_id)!.characters.Select(static member => member.personality);

    [Theory]
    [InlineData(0, "2")]
    [InlineData(2, "0.5")]
    [InlineData(4, "5")]
    [InlineData(92, "8")]
    public void Texts_tell_the_bonus(int def_id, string percent)
    {
        var formation = new FormationInstance { formation_def_id = def_id };
        Assert.Equal(percent, FormationEffectHelpers.helpers[FormationDefStore.Get(def_id)!.effect_id].GetDescriptionParams(formation)["percent_bonus"]);
    }

    /// <summary>
    /// Quality 1 takes no time at all; 3 and 5 take the same single hour.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 3600)]
    [InlineData(5, 3600)]
    public void Mastery_takes_whole_hours(int quality, double seconds) => Assert.Equal(seconds, FormationDef.GetMasteryTime(quality));

    /// <summary>
    /// Members of the same kind are counted singly: one CRYPT_LURKER isn't enough for formation 15,
    /// two are.
    /// </summary>
    [Theory]
    [InlineData(0, true, WARRIOR, WARRIOR, MAGE)]
    [InlineData(0, false, WARRIOR, WARRIOR)]
    [InlineData(15, false, CRYPT_LURKER)]
    [InlineData(15, true, CRYPT_LURKER, CRYPT_LURKER)]
    public void A_group_stands_in_a_formation_when_it_has_everybody(int def_id, bool stands, params CharacterPersonality[] group)
    {
        var formation = new FormationInstance(def_id);
        // Test gets the kinds as sorted numbers, so their order in a row doesn't matter.
        Assert.Equal(stands, formation.Test([.. group.Select(static kind => (long)kind).Order()]));
        // Once mastered, the formation stands even with nobody there.
        formation.mastery_complete = true;
        Assert.True(formation.Test([]));
    }
}
