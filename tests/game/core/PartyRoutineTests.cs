using Engine;
using Vostle;

namespace Tests;

public sealed class PartyRoutineTests : GameFixture
{
    /// <summary>By a button in the middle of the screen.</summary>
    private static bool TakesTouches
    {
        get
        {
            var button = Templates.Place(new SceneObject("button") { Rectangle.Middle(20, 20), new Image(), new Button() }, EngineUtil.GetGUICanvas()!.Owner);
            bool is_touched = Ui.Hits(new(Screen.Width / 2, Screen.Height / 2)).Contains(button);
            Objects.DestroyNow(button);
            return is_touched;
        }
    }

    private void WaitUntilSettled()
    {
        host.Frame();
        Play();
        Assert.True(TakesTouches);
    }

    [Fact]
    public void Another_party_takes_the_place_of_the_one_on_the_map()
    {
        PlayAtHome();
        OpenSecondParty();
        var old = Scene.player_party!;
        float place = old.GetCarIdx(0)!.Owner.X;
        var heard = new List<string>();
        Scene.ChangePlayerParty(1, party => heard.Add($"gone, {party == Scene.player_party}"), () => heard.Add("there"));
        Scene.ChangePlayerParty(0, null, null);
        Assert.False(TakesTouches);
        WaitUntilSettled();
        Assert.Equal(["gone, True", "there"], heard);
        Assert.Equal(PartyID.PARTY_1, Profile.data.active_party_id);
        Assert.Equal(place, Scene.player_party!.GetCarIdx(0)!.Owner.X, World.tile_width);
        Assert.True(old.GetIsDead());
    }

    [Fact]
    public void A_change_is_dropped_while_the_party_appears()
    {
        PlayAtHome();
        OpenSecondParty();
        Scene.DespawnPlayerParty(() => { });
        Scene.ChangePlayerParty(1, null, null);
        Assert.True(TakesTouches);
        Assert.False(Scene.IsChangingPlayerParty());
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(-1)]
    public void Nobody_changes_to_a_party_that_is_locked_or_missing(int i)
    {
        PlayAtHome();
        OpenSecondParty();
        Scene.ChangePlayerParty(i, null, null);
        host.Run(2);
        Assert.Equal(PartyID.PARTY_0, Profile.data.active_party_id);
    }

    [Fact]
    public void The_next_party_follows_a_fallen_one_and_after_the_last_all_are_healed_at_home()
    {
        PlayAtHome();
        OpenSecondParty();
        Scene.player_party!.Move(1);
        Assert.True(host.RunUntil(() => !Scene.world.GetCurrentChunk()!.idx.IsHome() && !Scene.world_generator.IsTransitioning(), 20));
        Fall();
        WaitUntilSettled();
        Assert.Equal(PartyID.PARTY_1, Profile.data.active_party_id);
        Assert.True(Scene.player_party!.party_is_moving);

        Fall();
        WaitUntilSettled();
        Assert.True(Scene.world.GetCurrentChunk()!.idx.IsHome());
        Assert.False(Scene.player_party!.party_is_moving);
        Assert.All(Profile.data.character_inventory, static one => Assert.Equal(one.max_hp, one.hp));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(17, true)]
    [InlineData(17, false)]
    public void The_next_party_stands_before_the_enemies_of_the_last_one(int map, bool has_fallen)
    {
        PlayAtHome();
        OpenSecondParty();
        foreach (var one in Profile.data.character_inventory) (one.max_hp, one.hp) = (1_000_000, 1_000_000);
        Scene.world_generator.TransitionToChunkIdx(new(0, map, WorldID.REGULAR), 1, null, null, null);
        Assert.True(host.RunUntil(static () => !Scene.world_generator.IsTransitioning(), 10));
        var enemies = Scene.world.GetParties()[0];
        enemies.SetInvulnerable(true);
        Assert.True(host.RunUntil(static () => IsFighting, 30));
        if (has_fallen) Fall();
        else Scene.ChangePlayerParty(1, null, null);
        WaitUntilSettled();
        Assert.True(host.RunUntil(() => IsFighting && Scene.player_party!.target_party == enemies, 5));
        Assert.True(Scene.player_party!.GetLeader()!.Owner.X < enemies.GetLeader()!.Owner.X);
    }

    [Fact]
    public void A_party_that_falls_while_it_appears_blocks_nothing()
    {
        PlayAtHome();
        OpenSecondParty();
        Scene.ChangePlayerParty(1, party => party.GetViewMembers()[0].PrettyDie(null), null);
        WaitUntilSettled();
        Assert.Equal(PartyID.PARTY_0, Profile.data.active_party_id);
    }
}
