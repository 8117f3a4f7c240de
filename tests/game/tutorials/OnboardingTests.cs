using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class OnboardingTests : GameFixture
{
    private static PartyInstance First => Profile.GetParty(0);

    private void TravelTo(int distance)
    {
        Scene.world_generator.TransitionToChunkIdx(new(0, distance, WorldID.REGULAR), 1, null, null, null);
        Assert.True(host.RunUntil(static () => HasParty && !Scene.world_generator.IsTransitioning(), 10));
    }

    [Fact]
    public void Captured_monsters_join_the_first_party_until_it_is_full()
    {
        PlayAtHome(captures_join: true);
        var fourth = Catch(WARRIOR);
        Assert.True(fourth.hp > 0);
        TravelTo(1);
        var fifth = Catch(MAGE);
        Assert.Equal(0, fifth.hp);
        var sixth = Catch(WARRIOR);
        Assert.Equal([fourth.id, fifth.id], First.members[3..]);
        Assert.DoesNotContain(sixth.id, First.members);

        // Knocked out until the party is at home again.
        Scene.DespawnAndRespawnAtHome();
        Assert.True(host.RunUntil(() => HasParty && Scene.player_party!.GetViewMembers().Count == 5, 10));
        Assert.Equal(fifth.max_hp, fifth.hp);
    }

    [Fact]
    public void Beyond_the_first_outpost_whoever_is_captured_goes_into_the_bag()
    {
        host.Frame();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        PlayAtHome(captures_join: true);
        Assert.DoesNotContain(Catch(WARRIOR).id, First.members);
    }

    [Fact]
    public void Three_chosen_monsters_come_first_and_nobody_else_is_captured()
    {
        PlayAtHome(captures_join: true);
        Assert.Equal([SLIME, EAGLE, ELEPHANT], Profile.data.forced_spawns.Select(static entry => entry.character_id));
        Profile.data.forced_spawns.Clear();
        Catch(SLIME);
        TravelTo(0);
        Assert.Equal(EAGLE, Assert.Single(Profile.data.forced_spawns).character_id);

        while (Profile.data.forced_spawns.Count > 0) TravelTo(2);
        var enemies = Scene.world.GetParties().SelectMany(static party => party.GetViewMembers()).ToList();
        Assert.Equal(EAGLE, Assert.Single(enemies, static enemy => enemy.self_drop_forced).instance.def.personality);
        Assert.All(enemies, static enemy => Assert.True(enemy.self_drop_forced || !enemy.self_drop_enabled));

        // Beyond the first outpost everybody lets itself be captured.
        Catch(EAGLE);
        Catch(ELEPHANT);
        foreach (var (map, is_free) in ((int, bool)[])[(2, false), (6, true), (3, true)])
        {
            TravelTo(map);
            Assert.All(Scene.world.GetParties().SelectMany(static party => party.GetViewMembers()), enemy => Assert.Equal((is_free, false), (enemy.self_drop_enabled, enemy.self_drop_forced)));
        }
    }

    [Fact]
    public void Who_leaves_before_the_first_outpost_is_called_back()
    {
        PlayAtHome(captures_join: true);
        Assert.Equal("Gimme Five - Capture 2 more monsters to finish your team.", Leave());
        Catch(WARRIOR);
        Assert.Equal("Gimme Five - Capture 1 more monster to finish your team.", Leave());
        Catch(MAGE);
        Assert.Equal("So close! - Conquer the outpost at map 6 to unlock the Ulterbrink!", Leave());
        Scene.notification_hub.SetNotificationsEnabled(false, static _ => { });
        Assert.Null(Leave());

        static string? Leave()
        {
            Objects.Find<OnboardingNotifications>()!.Paused(true);
            string? text = Reminders.Waiting.SingleOrDefault()?.Text;
            Scene.notification_hub.Paused(false);
            Assert.Empty(Reminders.Waiting);
            return text;
        }
    }

    /// <summary>One hint at a time, and each only now and then.</summary>
    [Fact]
    public void A_hand_shows_what_would_help_until_it_is_done()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "items");
        PlayAtHome(captures_join: true);
        var helper = Objects.Find<OnboardingHelper>()!;
        Profile.AddGold(20, SourcesAndSinks.LOOT);
        Assert.True(host.RunUntil(() => helper.is_reminding_to_level, 5));
        Profile.AddGold(-20, SourcesAndSinks.LOOT);
        Assert.True(host.RunUntil(() => !helper.is_reminding_to_level, 2));
        // These know how levels are bought.
        foreach (var monster in Profile.data.character_inventory) monster.SetLevel(9);
        TravelTo(1);
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        Assert.True(host.RunUntil(() => helper.is_reminding_to_speed_tap, 20));
        Assert.True(helper.last_level_reminder_time + 10 < QVTime.instance.NowSecs);
        Scene.tap_battery.SetLevel(4);
        Assert.True(host.RunUntil(() => !helper.is_reminding_to_speed_tap, 2));
        double since = QVTime.instance.NowSecs;
        Scene.tap_battery.SetLevel(0);
        Assert.True(host.RunUntil(() => helper.is_reminding_to_speed_tap, 60));
        Assert.InRange(QVTime.instance.NowSecs - since, 30, 32);

        // A remark in passing doesn't take the hand away.
        Profile.AddItemToInventory(new(ItemType.SMALL_HP_POTION), ItemSourcesAndSinks.DROP);
        Assert.True(host.RunUntil(static () => Profile.GetTutorialProgress("items") > 0, 2));
        host.Run(0.1f);
        Assert.Equal(helper.is_reminding_to_speed_tap, Objects.Find<TutorialPointer>() != null);
    }
}
