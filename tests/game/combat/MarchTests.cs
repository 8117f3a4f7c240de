using Vostle;

namespace Tests;

public sealed class MarchTests : FightStage
{
    private const CharacterPersonality kind = CharacterPersonality.WARRIOR;

    [Fact]
    public void A_party_marches_up_to_its_enemies_and_beats_them()
    {
        var ours = arena.Join(5, Make(3, kind, hp: 100_000));
        var foes = arena.Oppose(12, Make(2, kind, hp: 40));
        Appear();
        ours.Move(1);

        Assert.True(host.RunUntil(() => ours.GetLeader()!.state_machine.current_state is AttackState, 10));
        host.Run(1);
        Assert.Equal([11, 10, 9], ours.members.Select(TileOf));
        Assert.True(host.RunUntil(() => foes.is_dead, 60));
        host.Run(2);
        Assert.True(TileOf(ours.GetLeader()!) > 12);
    }
}
