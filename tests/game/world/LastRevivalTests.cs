using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody stands up again at the very moment in which all have fallen.</summary>
public sealed class LastRevivalTests : GameFixture
{
    [Fact]
    public void Whoever_is_revived_last_doesnt_walk_past_the_boss()
    {
        PlayAtHome();
        int boss_map = Enumerable.Range(1, 90).First(static map =>
            BiomeIDHelpers.IsBoss(WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetSegmentDefForIdx(new(0, map, WorldID.REGULAR))!.chunks[0].biome));
        bool is_there = false;
        Scene.world_generator.TransitionToChunkIdx(new(0, boss_map, WorldID.REGULAR), 1, null, () => is_there = true, null);
        Assert.True(host.RunUntil(() => is_there, 10));
        var boss = Scene.world.characters.Find(static character => character.IsEnemyBoss())!;
        foreach (var one in Scene.GetPlayerParty()!.instance_members) (one.max_hp, one.hp) = (1000000, 1000000);
        Assert.True(host.RunUntil(() => boss.instance.hp < boss.GetMaxHP(), 30));
        host.Run(3);
        var last = Scene.GetPlayerParty()!.instance_members[0];
        foreach (var member in Scene.GetPlayerParty()!.GetViewMembers().ToArray()) member.PrettyDie(null);
        host.Run(0.5f);
        (last.max_hp, last.hp) = (1000000, 1000000);
        long wounded = boss.instance.hp;
        Assert.True(host.RunUntil(() => HasParty, 10));
        host.Run(8);
        Assert.Equal(boss_map, Scene.world.GetCurrentChunk()!.idx.distance_idx);
        Assert.True(Scene.GetPlayerParty()!.GetLeader()!.Owner.X < boss.Owner.X);
        Assert.True(boss.instance.hp < wounded);
    }
}
