using Engine;
using Vostle;

namespace Tests;

/// <summary>Everyday captures stop nobody.</summary>
public sealed class QuietDropTests : GameFixture
{
    [Theory]
    [InlineData(CharacterPersonality.TOAD, false)]
    [InlineData(CharacterPersonality.GRIFFIN, true)]
    public void Only_a_rare_one_comes_over_what_is_read(CharacterPersonality kind, bool hasCard)
    {
        PlayAtHome();
        Profile.data.num_characters_captured = 100;
        Scene.work_area.GoToRegularInventoryScene();
        host.Run(1);
        var caught = Drop(kind);
        host.Run(0.5f);
        Assert.Equal((hasCard, !hasCard), (Objects.Find<RerollableDropItem>() != null, Profile.data.character_inventory.Contains(caught)));
    }

    /// <summary>The team has a toad, the altar would take another one first.</summary>
    [Theory]
    [InlineData("", CharacterPersonality.TOAD, false)]
    [InlineData("", CharacterPersonality.BAT, false)]
    [InlineData("", CharacterPersonality.GRIFFIN, true)]
    [InlineData("a place in the team", CharacterPersonality.TOAD, true)]
    [InlineData("a lesson to come", CharacterPersonality.TOAD, true)]
    [InlineData("a free reroll", CharacterPersonality.TOAD, true)]
    [InlineData("an open base", CharacterPersonality.TOAD, true)]
    [InlineData("an open base", CharacterPersonality.WARRIOR, false)]
    public void Beside_the_fight_only_who_is_rare_or_useful_has_a_card(string state, CharacterPersonality kind, bool hasCard)
    {
        PlayAtHome();
        FillTeam();
        Profile.data.num_characters_captured = 100;
        if (state == "a place in the team") Profile.GetParty(0).RemoveMember(Profile.GetParty(0).members[^1]);
        if (state == "a lesson to come") Profile.SetTutorialProgress("natural_drops", -1);
        if (state == "a free reroll") Profile.data.character_reroll_accums.Find(static accum => accum.rarity == CharacterRarity.COMMON)!.num_rerolls = 5;
        if (state == "an open base") Profile.data.furthest_outpost_reached_idx = Scene.building_host.GetSystemUnlockRequirement();
        var caught = Drop(kind);
        host.Run(0.5f);
        Assert.Equal((hasCard, hasCard), (Objects.Find<RerollableDropItem>() != null, Pauser.instance.IsPaused()));
        Assert.Equal((!hasCard, hasCard ? 100 : 101), (Profile.data.character_inventory.Contains(caught), Profile.data.num_characters_captured));
    }

    [Fact]
    public void Who_finds_no_room_leaves_no_garbage()
    {
        PlayAtHome();
        Uncover();
        Build(BuildingID.ALTAR);
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Catch();
        host.Tap(new System.Numerics.Vector2(5, 300));
        Scene.world.SpawnWorldItem(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null), Scene.GetPlayerParty()!.GetPosition() - new System.Numerics.Vector2(3, 0));
        host.Run(8);
        Assert.Single(Scene.world.items);
        Assert.Contains(0, Enumerable.Range(0, 20).Select(_ => host.AllocatedBytes(1)));
    }

    private static void FillTeam()
    {
        while (Profile.GetParty(0).members.Count < PartyInstance.max_members) Profile.GetParty(0).AddMember(Catch(CharacterPersonality.RAT).id, -1);
    }

    private static CharacterInstance Drop(CharacterPersonality kind)
    {
        var caught = Profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null);
        Profile.AddCharacterToRerollInventory(caught, CharacterSourcesAndSinks.DROP, true);
        return caught;
    }

    [Theory]
    [InlineData("returns")]
    [InlineData("has gone away")]
    public void The_card_of_a_rare_one_waits_for_a_busy_hand(string until)
    {
        PlayAtHome();
        Scene.work_area.GoToRegularInventoryScene();
        host.Run(1);
        host.Tap(new System.Numerics.Vector2(270, 480));
        host.Frame();
        Drop(CharacterPersonality.GRIFFIN);
        host.Run(10);
        Assert.Null(Objects.Find<RerollableDropItem>());
        if (until == "returns") Scene.work_area.GoToPartyScene();
        host.Run(until == "returns" ? 0.5f : 21);
        Assert.NotNull(Objects.Find<RerollableDropItem>());
    }
}
