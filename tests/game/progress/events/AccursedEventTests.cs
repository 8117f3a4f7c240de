/*
 * Checks when a map turns accursed, how the amplifier's hour and its rest are counted, and how a
 * player's first event closes. The tests set up the profile through State, start the game inside
 * the event that runs for five days from Monday 26 January 2026, and question the accursed host
 * directly. State belongs to the profile, which outlives the hosts that Start makes, so what the
 * start itself acts on, such as the onboarding flag, must be set before it.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AccursedEventTests : EventFixture
{
    private static readonly DateTime monday = Day(2026, 1, 26);

    private AccursedEventState State => Data.accursed_event_state;

    private void StartAt(DateTime time) => Start(time, time);

    private static WorldChunkIndex At(int distance, int depth = 0, WorldID world = WorldID.REGULAR) => new(depth, distance, world);

    /// <summary>The first one is certain, and the others come by chance, but never on conquered land.</summary>
    [Theory]
    [InlineData(0, 0.99, false, true)]
    [InlineData(1, 0.99, false, false)]
    [InlineData(1, 0.15, false, true)]
    [InlineData(1, 0.16, false, false)]
    [InlineData(1, 0.99, true, true)]
    public void Maps_beyond_the_last_outpost_may_be_accursed(int seen, double luck, bool is_amplified, bool is_accursed)
    {
        Data.furthest_outpost_reached_idx = At(5);
        (State.num_accursed_maps_seen, State.num_amplifiers_owned) = (seen, 1);
        StartAt(monday.AddHours(1));
        if (is_amplified) Assert.True(accursed.ActivateAmplifier());
        // Luck of 0.15 still passes and 0.16 doesn't, while a first map and an amplified one
        // ignore even 0.99.
        EngineRandom.Source = new SteeredRandom(luck);
        Assert.Equal(is_accursed, accursed.Roll(At(6)));
        // An active amplifier reaches conquered land too: with the outpost at 5, maps 5 and 2 roll
        // true only then. It changes nothing for the map at distance 0, for depth 1 or for the
        // tower.
        Assert.Equal((is_amplified, is_amplified), (accursed.Roll(At(5)), accursed.Roll(At(2))));
        Assert.Equal((false, false, false), (accursed.Roll(At(0)), accursed.Roll(At(0, 1)), accursed.Roll(At(9, 0, WorldID.TOWER))));
        Wait(6 * 86400);
        host.Frame();
        Assert.False(accursed.Roll(At(6)));
    }

    [Fact]
    public void The_amplifier_runs_for_an_hour_and_rests_for_three()
    {
        StartAt(monday.AddHours(1));
        Assert.False(accursed.ActivateAmplifier());
        // Four days and 23 hours remain, shown as 5 because a day that has begun counts whole.
        Assert.EndsWith("Not owned\n5 days left", AccursedAmplifierEntrypoint.Describe(accursed));
        State.num_amplifiers_owned = 1;
        Assert.EndsWith("Tap to activate\n5 days left in event", AccursedAmplifierEntrypoint.Describe(accursed));
        Assert.True(accursed.ActivateAmplifier());
        Assert.False(accursed.ActivateAmplifier());
        Wait(600);
        Assert.EndsWith("Active\n50:00 left", AccursedAmplifierEntrypoint.Describe(accursed));
        // 600 + 3001 seconds is one second past the hour, so one second of the rest is already
        // gone.
        Wait(3001);
        Assert.Equal((false, false), (accursed.IsAmplifierActive(), accursed.CanAmplify()));
        Assert.EndsWith("Ready in 02:59:59\n5 days left in event", AccursedAmplifierEntrypoint.Describe(accursed));
        // Exactly four hours after activation, the border itself counts as ready.
        Wait(3 * 3600 - 1);
        Assert.True(accursed.CanAmplify());
    }

    [Fact]
    public void The_amplifier_ends_with_the_event()
    {
        State.num_amplifiers_owned = 1;
        StartAt(monday.AddDays(5).AddMinutes(-30));
        Assert.True(accursed.ActivateAmplifier());
        // A full hour would last until 00:30, so the end is cut to that of the event.
        Assert.Equal(monday.AddDays(5), State.amplifier_end_time);
        // The clock was a year ahead when it was started.
        State.amplifier_end_time = monday.AddYears(1);
        // An end a year away counts neither as running nor as a rest to wait out, so a wrong clock
        // can't lock the amplifier.
        Assert.Equal((false, true), (accursed.IsAmplifierActive(), accursed.CanAmplify()));
    }

    [Fact]
    public void A_first_event_ends_with_an_accursed_monster()
    {
        var promised = new ForcedSpawnDef { rarity = CharacterRarity.MASTER };
        State.has_been_onboarded = false;
        Data.forced_spawns = [promised];
        StartAt(monday.AddHours(1));
        var kind = accursed.onboarding!.personality_to_force;
        // The forced kind goes in front of the promised master, which stays as the second entry.
        Assert.Equal((kind, 2), (Data.forced_spawns[0].character_id, Data.forced_spawns.Count));
        Give(CharacterPersonality.TOAD);
        Assert.False(State.has_been_onboarded);
        Give(kind);
        Assert.True(State.has_been_onboarded);
    }

    [Fact]
    public void Who_is_new_is_left_in_peace()
    {
        // Undoes the tutorials that EventFixture marks as done; without them the event stays
        // hidden though its days have come.
        Data.tutorial_progress.Clear();
        StartAt(monday.AddHours(1));
        Assert.Equal("", Running());
    }
}
