/*
 * Checks the controls and displays around travel: the map strip, outpost flags, pause and push
 * buttons, tower entry and the tap battery. Tests start the game, write progress into the profile,
 * jump to a map with SetChunkIdx, and let frames run so that the interface catches up before they
 * look or tap. Pause state, clock scale and profile are shared with the whole game, so the order
 * of these steps matters. Buttons are mostly pressed through real taps at their place on screen.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class TravelHudTests : GameFixture
{
    /// <summary>
    /// Keyed by distance alone, so frames left over from another world with the same distance would
    /// make ToDictionary throw.
    /// </summary>
    private static Dictionary<int, float> Strip() => Scene.map.frames.ToDictionary(static pair => pair.Key.distance_idx, static pair => pair.Value.Get<Rectangle>()!.Anchored.X);

    [Fact]
    public void The_strip_shows_the_maps_around_the_party()
    {
        PlayAtHome();
        Assert.Equal(new() { [0] = 0, [1] = 50, [2] = 100 }, Strip());
        // The detour through the tower must leave none of its frames in the strip.
        Scene.world.SetChunkIdx(new(0, 2, WorldID.TOWER), 1, false);
        Scene.world.SetChunkIdx(new(0, 7, WorldID.REGULAR), 1, false);
        Assert.Equal(new() { [6] = -50, [7] = 0, [8] = 50, [9] = 100 }, Strip());
        // Distances count from zero, the text from one.
        Assert.Equal("8", Scene.map.map_idx_text.Text);
    }

    /// <summary>The last map is half hidden, and the current one has a number in its middle.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void The_flag_of_an_outpost_is_seen_from_afar(int distance)
    {
        PlayAtHome();
        Scene.world.SetChunkIdx(new(0, distance, WorldID.REGULAR), 1, false);
        host.Frame();
        var flag = Scene.map.frames[new(0, 5, WorldID.REGULAR)].Owner.Child("icon")!.Get<Rectangle>()!;
        var window = Scene.map.Owner.Child("view")!.Get<Rectangle>()!;
        Assert.All(flag.Corners, corner => Assert.True(window.Holds(corner)));
        Assert.False(flag.Holds(Scene.map.map_idx_text.Owner.WorldPosition));
    }

    [Fact]
    public void The_pointer_of_the_border_glitters_while_the_guide_tells_of_it()
    {
        PlayAtHome();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Scene.world.SetChunkIdx(new(0, 8, WorldID.REGULAR), 1, false);
        // The sparkles must keep changing frames although the game is paused.
        Pauser.instance.Pause(true, "tutorial");
        var sparkles = Scene.map.cursor_sparkles;
        int shown = sparkles.cur_frame_idx;
        Assert.True(host.RunUntil(() => sparkles.cur_frame_idx != shown, 0.5f));
    }

    [Fact]
    public void The_lock_of_the_tower_hangs_on_its_button()
    {
        PlayAtHome();
        host.Run(0.5f);
        var panel = Scene.fast_travel_ui;
        // One corner on the button is enough, as the lock may stick out over its edge.
        Assert.Contains(panel.tower_lock_icon.Get<Rectangle>()!.Corners, corner => panel.tower_button.Get<Rectangle>()!.Holds(corner));
        // Distance 49 is the fiftieth map; reaching it removes the lock by the next frame.
        Profile.data.mono_furthest_map_reached_idx = new(0, 49, WorldID.REGULAR);
        host.Frame();
        Assert.False(panel.tower_lock_icon.IsLive);
    }

    [Fact]
    public void The_pause_button_stops_the_world_until_it_or_the_back_key_is_pressed_or_nobody_can_press_it()
    {
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        // Home has no pause button, so the party is moved out first.
        Scene.world.SetChunkIdx(new(0, 2, WorldID.REGULAR), 1, false);
        host.Run(0.5f);
        var button = Scene.travel_modifier_controls.pause_toggle.Owner;
        // Covering comes last because the cover stays in place and would swallow the taps of a
        // later round.
        foreach (var proceed in (Action[])[() => host.Tap(button), () => host.Key(Key.Escape), Cover])
        {
            host.Tap(button);
            host.Run(0.5f);
            Assert.Equal(0, Clock.Scale);
            proceed();
            host.Run(0.5f);
            Assert.Equal((1, "PAUSE"), (Clock.Scale, Scene.travel_modifier_controls.pause_toggle_label.Text));
        }

        void Cover()
        {
            Templates.Place(new("cover") { Rectangle.Fill(), new Image { TakesTouches = true } }, EngineUtil.GetRootCanvas()!.Owner);
            host.Run(0.8f);
            // Being covered for 0.8 seconds does not yet end the pause; the half second run by the
            // caller must.
            Assert.Equal(0, Clock.Scale);
        }
    }

    /// <summary>Each switch takes two presses.</summary>
    [Fact]
    public void The_team_holds_or_pushes_as_the_button_says()
    {
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Scene.world.SetChunkIdx(new(0, 2, WorldID.REGULAR), 1, false);
        var controls = Scene.travel_modifier_controls;
        var (modes, questions) = (new List<(string, TravelMode, TravelMode)>(), new List<string>());
        for (int i = 0; i < 3; i++)
        {
            // Label, generator and profile must agree; the mode labelled HOLD is FARM in the enum.
            modes.Add((controls.push_toggle_label.Text, Scene.world_generator.GetTravelMode(), Profile.data.travel_mode));
            for (int press = 0; press < 2; press++)
            {
                host.Run(0.7f);
                // The question is up only between the first and the second press, so six looks
                // collect three texts.
                if (controls.push_toggle_confirm_label.IsLive) questions.Add(controls.push_toggle_confirm_label.Text);
                host.Tap(controls.travel_mode_toggle.Owner);
            }
            host.Frame();
        }
        Assert.Equal(["SWITCH TO\nHOLD?", "SWITCH TO\nPUSH?", "SWITCH TO\nHOLD?"], questions);
        Assert.Equal([("PUSH\nMODE", TravelMode.PUSH, TravelMode.PUSH), ("HOLD\nMODE", TravelMode.FARM, TravelMode.FARM), ("PUSH\nMODE", TravelMode.PUSH, TravelMode.PUSH)], modes);
    }

    /// <summary>It has no button before its capsule opens.</summary>
    [Fact]
    public void The_card_of_a_rare_monster_leaves_the_pause_as_it_is()
    {
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Scene.world.SetChunkIdx(new(0, 2, WorldID.REGULAR), 1, false);
        host.Run(0.5f);
        host.Tap(Scene.travel_modifier_controls.pause_toggle.Owner);
        host.Run(0.5f);
        var monster = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.PHOENIX), true, 1, null);
        Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.DROP, true);
        // Ten seconds are run with the game paused: the card must neither appear nor lift the
        // pause.
        host.Run(10);
        Assert.Equal((null, true), (Objects.Find<RerollableDropItem>(), Pauser.instance.IsPaused()));
    }

    [Fact]
    public void One_press_enters_the_tower_for_a_key_or_for_gems()
    {
        PlayAtHome();
        Uncover();
        var data = Profile.data;
        (data.mono_furthest_map_reached_idx, data.last_tower_reset_time) = (new(0, 60, WorldID.REGULAR), QVTime.instance.NowSecs);
        Profile.AddGems(100 - data.gems, SourcesAndSinks.NONE);
        // Without a key the entry costs 15 gems, 100 to 85. With one, the key goes and the gems
        // stay at 85.
        foreach (var (keys, gems) in ((int, int)[])[(0, 85), (1, 85)])
        {
            data.num_tower_keys = keys;
            // The second round may begin only when the party is home and the journey back is over,
            // or the entry would meet a running transition.
            Assert.True(host.RunUntil(static () => HasParty && Scene.world.GetCurrentChunk()!.idx.IsHome() && !Scene.world_generator.IsTransitioning(), 10));
            Scene.work_area.GoToTowerEntryScene(Scene.fast_travel_ui.GetFastTraveler());
            host.Run(0.2f);
            var button = Objects.Find<TowerEntryScene>()!.enter_button;
            button.Press();
            // Checked without a frame in between, so the single press itself must have begun the
            // journey.
            Assert.True(Scene.world_generator.IsTransitioning());
            Assert.Equal((gems, 0), (data.gems, data.num_tower_keys));
            host.Run(3);
            Assert.Equal("Tower 1", Objects.Find<TowerMapView>()!.floor_title.Text);
            Scene.fast_travel_ui.GetFastTraveler().GoToHome();
            host.Run(1);
        }
    }

    [Fact]
    public void What_an_icon_says_leaves_the_ways_out_free()
    {
        PlayAtHome();
        var flag = Templates.Make(Templates.Get("icons/warp_ad"), Objects.Find<ConditionalIcons>()!.Owner);
        host.Run(0.5f);
        var (words, sign) = (flag.Get<Rectangle>()!, Scene.fast_travel_ui.first_map_button.Get<Rectangle>()!);
        // The two have different parents, so both edges are brought into common coordinates: the
        // right edge of the words must end before the left edge of the sign.
        Assert.True(flag.Matrix.At(words.Max.X, 0).X < sign.Owner.Matrix.At(sign.Min.X, 0).X);
    }

    [Fact]
    public void Taps_charge_the_party()
    {
        Play();
        var battery = Scene.tap_battery;
        int taps = 0;
        for (; battery.click_accum < 500; taps++) battery.AddTap();
        // Charging gets harder as it fills: the five hundreds take 4, 9, 12, 16 and 20 taps, 61
        // together.
        Assert.Equal((4 + 9 + 12 + 16 + 20, 61), (taps, Profile.data.total_num_taps));
        host.Run(0.3f);
        Assert.Equal((0.8f, "+80%"), (Scene.GetPlayerParty()!.speed_bonus, battery.speed_text.Text));
        host.Run(9.7f);
        // Ten seconds have passed in all, at a loss of 4 a second: 500 to 460.
        Assert.Equal(500 - 4 * 10, battery.click_accum, 0.2f);
        Profile.data.auto_tapper_level = 2;
        // A hundred seconds would drain 400 and leave 60, but auto tapper level 2 holds the charge
        // at 200.
        host.Run(100, dt: 0.1f);
        Assert.Equal((200, "+40%"), (battery.click_accum, battery.speed_text.Text));
    }

    /// <summary>Pressed while the way there had already begun, it could never be released.</summary>
    [Theory]
    [InlineData(0, WorldID.REGULAR, false)]
    [InlineData(3, WorldID.TOWER, false)]
    [InlineData(3, WorldID.REGULAR, true)]
    public void A_pause_ends_where_there_is_no_button_to_end_it(int distance, WorldID world, bool is_still_paused)
    {
        PlayAtHome();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Scene.world.SetChunkIdx(new(0, 2, WorldID.REGULAR), 1, false);
        // The toggle is on while the game runs, so switching it off pauses.
        Objects.Find<TravelModifierControls>()!.pause_toggle.SetOn(false);
        Assert.True(Pauser.instance.IsPaused());
        Scene.world.SetChunkIdx(new(0, distance, world), 1, false);
        Assert.Equal(is_still_paused, Pauser.instance.IsPaused());
    }

    [Fact]
    public void Holding_turns_back_before_the_next_outpost_of_the_furthest_dimension()
    {
        PlayAtHome();
        (Profile.data.furthest_map_reached_idx, Profile.data.furthest_outpost_reached_idx) = (new(1, 0, WorldID.REGULAR), new(0, 83, WorldID.REGULAR));
        // The search starts in dimension 1, where the furthest map lies, and does not go on from
        // outpost 83 of dimension 0.
        Assert.Equal(new(1, 8, WorldID.REGULAR), Scene.world.GetNextUnclaimedOutpost());
    }

    [Fact]
    public void The_flag_is_raised_by_the_first_monster_of_the_player()
    {
        PlayAtHome();
        Scene.world.SetChunkIdx(new(0, 5, WorldID.REGULAR), 1, false);
        host.Frame();
        var flag = Objects.Find<OutpostFlag>()!;
        Assert.False(flag.is_reached);
        flag.Entered(Scene.GetPlayerParty()!.GetLeader()!.Get<Box>()!);
        Assert.Equal((true, new(0, 5, WorldID.REGULAR)), (flag.is_reached, Profile.data.furthest_outpost_reached_idx));
        // Loading the map again makes the flag anew, so its raised state must come from the
        // profile.
        Scene.world.SetChunkIdx(new(0, 5, WorldID.REGULAR), 1, false);
        host.Frame();
        Assert.True(Objects.Find<OutpostFlag>()!.is_reached);
    }
}
