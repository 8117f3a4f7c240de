/*
 * Plays a well-stocked game at random and checks after each round that nothing in the profile got
 * lost. Each of the 300 rounds makes one move through Act, runs the host for up to two seconds in
 * steps of a thirtieth, and hands the profile to AssertWhole. One SeededRandom supplies both the
 * moves and the waiting times, so an added or moved draw changes the rest of the game for a given
 * seed.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody who taps whatever there is, goes away and comes back: nothing may fail, hang or get lost.</summary>
public sealed class RandomPlayTests : GameFixture
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_is_tapped_the_game_goes_on(int seed)
    {
        PlayAtHome();
        Profile.AddGold(1_000_000, SourcesAndSinks.CODE);
        Profile.AddGems(1000, SourcesAndSinks.CODE);
        // Steps of four give fifteen kinds, 0, 4, 8 and so on up to 56.
        for (int kind = 0; kind < 60; kind += 4)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(kind), false, 30, null), CharacterSourcesAndSinks.CODE, true);
        for (var item = ItemType.SMALL_HP_POTION; item <= ItemType.LARGE_HP_POTION; item++) Profile.AddItemToInventory(new(item), ItemSourcesAndSinks.NONE);

        var random = new SeededRandom(seed);
        for (int i = 0; i < 300; i++)
        {
            Act(random);
            host.Run((float)random.NextDouble() * 2, 1 / 30f);
            AssertWhole(Profile.data);
        }
        // A random tap may have left the player's own pause on, so it is lifted before the wait.
        Pauser.instance.Pause(false, "pause_toggle");
        Assert.True(host.RunUntil(static () => HasParty || Pauser.instance.IsPaused(), 60));
    }

    private void Act(SeededRandom random)
    {
        // Below the open shop the rest of the interface is there, but no camera shows it.
        var buttons = Objects.FindAll<Button>().Where(static button => button.IsInteractable && button.Owner.Name != "quit_button" && Ui.ViewOf(button.Owner) != null).ToList();
        // The numbers 3 to 11 fall to the default, so three moves in four tap a button.
        switch (random.Next(12))
        {
            case 0: host.Away(hours: random.NextDouble() * 3); break;
            case 1: host.Drag(Anywhere(random), Anywhere(random)); break;
            case 2: host.Tap(Anywhere(random)); break;
            default: host.Tap(Util.Choose(buttons, random).Owner); break;
        }
    }

    private static Vector2 Anywhere(SeededRandom random) => new(random.Next(Screen.Width), random.Next(Screen.Height));

    private static void AssertWhole(VostleProfileData data)
    {
        // A party member may stand in any of these three lists, so all are joined before the
        // lookup.
        var ids = data.character_inventory.Concat(data.character_vault).Concat(data.reroll_inventory).Select(static monster => monster.id).ToList();
        Assert.Distinct(ids);
        Assert.All(data.parties.SelectMany(static party => party.members), member => Assert.Contains(member, ids));
        Assert.True(data.gold >= 0 && data.gems >= 0);
    }
}
