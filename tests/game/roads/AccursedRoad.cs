/*
 * Plays one evening from a prepared save into the accursed world, and checks that the monster
 * promised there really comes home. The progress is written straight into the profile, saved, and
 * read back by a second start 22 days later, so the event is met the way a returning player meets
 * it. From then on the road presses buttons, and each wait secures what the next step relies on.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The first accursed days of a strong team: one map beyond the last outpost, and somebody new comes home with it.</summary>
public sealed class AccursedRoad : Road
{
    private static VostleProfileData Data => Profile.data;

    private static AccursedEventHost Host => VostleUtil.GetAccursedEventHost()!;

    [Fact]
    public void A_monster_from_the_other_side()
    {
        PlayAtHome();
        Data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Data.furthest_map_reached_idx = Data.mono_furthest_map_reached_idx = new(0, 7, WorldID.REGULAR);
        foreach (string lesson in (string[])["startup", "rarity_boost"]) Profile.SetTutorialProgress(lesson, 1);
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(5000);
        Profile.AddGems(1000, SourcesAndSinks.CODE);
        Profile.SaveLocalInstant();
        StartAgain(hours: 22 * 24);
        Play();
        Reach("the amplifier can be had", static () => Objects.Find<AccursedAmplifierEntrypoint>() != null, 10);
        Uncover();
        // Remembered before the journey, because both checks at the end compare with the kind
        // promised now.
        var promised = Host.onboarding!.personality_to_force;

        Press(Scene.fast_travel_ui.furthest_map_button);
        Press(Scene.fast_travel_ui.furthest_map_button);
        Reach("lightning", static () => Objects.Find<AccursedFlash>()!.is_activating, 10);
        Assert.True(Map.IsAccursed());
        Assert.All(Map.parties.SelectMany(static party => party.GetViewMembers()), static one => Assert.Equal(CharacterTribe.ACCURSED, one.instance.def.tribe));
        host.Run(2);
        Station("a strange land");
        Reach("one of them lets itself be captured", () => Data.accursed_event_state.has_been_onboarded || Objects.Find<RerollableDropItem>() != null, 120);
        // A card that has gone gives null, and null != false is true, so the wait ends either with
        // a usable button or with no card at all.
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable != false, 3));
        Objects.Find<RerollableDropItem>()?.keep_button.Press();
        host.Run(2);
        Assert.True(Data.accursed_event_state.has_been_onboarded);
        Assert.Contains(Data.character_inventory, one => one.def.personality == promised);
        // The forced spawn has to be used up, or the same monster would still be due again.
        Assert.DoesNotContain(Data.forced_spawns, spawn => spawn.character_id == promised);
    }
}
