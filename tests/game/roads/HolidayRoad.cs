/*
 * Moves the clock to each of six holidays and walks a very strong team outward until the monster
 * of that day appears, then checks that its defeat pays. The levels are saved before the restart
 * that changes the date. The search looks at the enemies of the current map again and again, and
 * sends the team out anew whenever it is back home.
 */
using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

/// <summary>On each holiday a monster walks the land that is never seen otherwise, and it carries a fortune.</summary>
public sealed class HolidayRoad : Road
{
    private const long fortune = 5000;

    private static IEnumerable<WorldCharacter> Enemies => Map.parties.SelectMany(static party => party.GetViewMembers());

    [Theory]
    [InlineData("2026-02-14", CUPID)]
    [InlineData("2026-04-05", EASTER_BUNNY)]
    [InlineData("2026-07-04", BALD_EAGLE)]
    [InlineData("2026-10-31", PUMPKIN)]
    [InlineData("2026-11-26", TURKEY)]
    [InlineData("2026-12-25", SNOWMAN)]
    public void Its_monster_is_met_on_the_road(string date, CharacterPersonality kind)
    {
        title += $" {kind}";
        PlayAtHome();
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(100_000);
        Profile.SaveLocalInstant();
        // The date alone means midnight, so 12 hours more lead to noon: from midnight four days
        // earlier it is 96 + 12 = 108 hours.
        StartAgain((DateTime.Parse(date) - Clock.Utc).TotalHours + 12);
        Play();
        Uncover();
        Press(Scene.fast_travel_ui.first_map_button);
        WorldCharacter? special = null;
        Reach("there it is", () =>
        {
            // Even such a team may fall on the way: the accursed strike by the share.
            if (HasParty && Map.idx.IsHome()) Scene.GetPlayerParty()!.Move(1);
            // The condition also stores the monster it finds, for the steps below. While the map
            // is changing, nothing is searched.
            return !Scene.world_generator.IsTransitioning() && (special = Enemies.FirstOrDefault(one => one.instance.def.personality == kind)) != null;
        }, 1200);
        host.Run(1);
        Station("closer");
        // Counted while the monster still lives, so its loot is part of the difference.
        var (gold, items) = (Profile.data.gold, Profile.data.item_inventory.Count);
        // True once it has died; with nothing there it would be true as well.
        Assert.True(host.RunUntil(() => special is not { has_died: false }, 30));
        host.Run(3);
        Station("what it has left");
        Assert.True(Profile.data.gold > gold + fortune && Profile.data.item_inventory.Count > items);
    }
}
