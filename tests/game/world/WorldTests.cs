using System.Numerics;
using Vostle;

namespace Tests;

public sealed class WorldTests : FightStage
{
    [Theory]
    [InlineData(0.14f, 0)]
    [InlineData(0.15f, 1)]
    [InlineData(-0.14f, 0)]
    [InlineData(-0.15f, -1)]
    [InlineData(0.45f, 2)]
    [InlineData(0.75f, 2)]
    [InlineData(1.35f, 5)]
    [InlineData(1.65f, 5)]
    public void A_place_belongs_to_the_tile_with_the_nearest_centre(float x, int tile) => Assert.Equal(tile, World.GetNearestTileIdx(new(x, 9)));

    [Fact]
    public void Neighbours_are_found_by_distance_and_by_side()
    {
        float[] places = [0, 0, 1.5f, 2.5f, -1.5f];
        var all = places.Select(x => World.AddWorldCharacter(Make(CharacterPersonality.TOAD), new(x, 0.5f))).ToArray();
        var one = all[0];
        Assert.Equal([all[1], all[2]], World.GetCharactersInDirection(one, 1, 2));
        Assert.Equal([all[4]], World.GetCharactersInDirection(one, -1, 2));
        Assert.Equal([all[1], all[2], all[4]], World.GetCharactersInRadius(one, 1.5f));
        Assert.Equal([all[0], all[1]], World.GetCharactersInTile(0));
    }

    [Fact]
    public void Who_is_owned_comes_from_the_collection()
    {
        var (owned, enemy) = (Make(CharacterPersonality.TOAD), Make(CharacterPersonality.TOAD));
        VostleUtil.GetProfile().AddCharacterToInventory(owned, CharacterSourcesAndSinks.STARTER, true);
        World.AddWorldCharacter(new CharacterInstance(owned));
        var body = World.AddWorldCharacter(enemy);
        Assert.Same(owned, World.GetCharacterInstance(owned.id));
        Assert.Same(enemy, World.GetCharacterInstance(enemy.id));
        Assert.Equal((new Vector2(0, 0.5f), null), (body.Owner.Position, World.GetCharacterInstance(-5)));
    }

    [Fact]
    public void The_leader_moves_then_all_act_the_fastest_first_then_the_others_move()
    {
        double[] speeds = [1, 2, 2, 0.5];
        var ours = arena.Join(9, speeds.Select(speed => Make(CharacterPersonality.WARRIOR, speed: speed)));
        Appear();
        var heard = Listen(ours, "");
        foreach (var member in ours.members) member.locomotion.MoveTo(World.GetTileCenter(30));
        host.Frame();
        Assert.Equal(["moves 0", "1", "2", "0", "3", "moves 1", "moves 2", "moves 3"], heard);
    }

    [Fact]
    public void Enemies_act_from_the_front_and_the_later_party_first()
    {
        var a = arena.Oppose(9, Make(2, CharacterPersonality.WARRIOR));
        var b = arena.Oppose(18, Make(2, CharacterPersonality.WARRIOR));
        Appear();
        var heard = Listen(a, "A");
        Listen(b, "B", heard);
        host.Frame();
        Assert.Equal(["B0", "A0", "B1", "A1"], heard);
    }

    private static List<string> Listen(WorldParty party, string name, List<string>? heard = null)
    {
        heard ??= [];
        for (int i = 0; i < party.members.Count; i++)
        {
            string who = name + i;
            var member = party.members[i];
            member.trait_impls.Add(new Metronome(() => heard.Add(who)));
            member.locomotion.on_hop += _ => heard.Add("moves " + who);
        }
        return heard;
    }

    private sealed class Metronome(Action on_step) : TraitImpl
    {
        public override void Step(float dt) => on_step();
    }
}
