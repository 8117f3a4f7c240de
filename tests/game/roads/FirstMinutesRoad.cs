/*
 * Follows a new player from the loading picture to the first level paid with gold won in a fight.
 * Nothing is given to the team: each wait lets the game earn what the next press needs, so the
 * steps only work in this order.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody with a small team, who has just begun.</summary>
public sealed class FirstMinutesRoad : Road
{
    [Fact]
    public void From_the_first_picture_to_a_stronger_team()
    {
        // Just one frame, so that the picture still catches the loading.
        host.Frame();
        Station("loading");
        Reach("the team stands at home", () => HasParty && !HasLoadingPicture, 5);
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("it walks out", () => Map.idx.distance_idx == 1, 15);
        host.Tap("quests_button");
        host.Run(0.5f);
        Station("a locked button says why");
        Assert.Equal("Quests\nMap 6", Objects.Find<FloatyText>()!.text.Text);

        Reach("the first blow", () => Map.parties.Any(party => party.GetViewMembers().Any(one => one.instance.hp < one.GetMaxHP())), 15);
        Reach("the first gold", () => Profile.data.gold > 0, 45);

        // One button is picked and kept, so the wait, the press and the monster examined all
        // belong together.
        var button = Objects.FindAll<CharacterLevelButton>().First(one => one.IsLive);
        Reach("a level can be paid", () => button.Get<QVButton>()!.IsInteractable, 30);
        // Who fell for the gold may have been captured.
        if (host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable == true, 2)) Press(Objects.Find<RerollableDropItem>()!.keep_button, 1);
        var monster = ShownOn(button);
        (long level, double strength, long gold) = (monster.level, monster.str, Profile.data.gold);
        // A short run leaves little time for new gold to hide the price that was paid.
        Press(button.Get<QVButton>()!, 0.1f);
        Station("the first level");
        Assert.Equal(level + 1, monster.level);
        Assert.True(monster.str > strength && Profile.data.gold < gold);
    }

    /// <summary>
    /// Single also checks that exactly one row owns the button.
    /// </summary>
    private static CharacterInstance ShownOn(CharacterLevelButton button) =>
        Objects.FindAll<PartyMembersListItem>().Single(item => item.level_up_button == button).character;
}
