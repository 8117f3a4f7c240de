/*
 * Shakes a marching party with up to 60 random changes and then checks that bodies, records and
 * order agree again. Change picks one of seven disturbances, and Revive brings a fallen member
 * back. One SeededRandom decides changes and pauses alike, so a failing seed can be replayed.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class PartyChangesTests : FightStage
{
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, 40)];

    /// <summary>Members join, leave, swap, fall and return at any moment; afterwards all walk on in their order.</summary>
    [Theory, MemberData(nameof(Seeds))]
    public void A_party_finds_its_order_again_whatever_happens(int seed)
    {
        var random = new SeededRandom(seed);
        var reserve = Make(8, kind, 500);
        var ours = arena.Join(5, reserve);
        var party = ours.instance;
        Appear();
        ours.Move(1);

        for (int i = 0; i < 60 && !ours.is_dead; i++)
        {
            Change(ours, reserve, random);
            // Pauses of 0 to 29 frames let a change fall in the middle of a hop or a death.
            host.Run(random.Next(30) / 60f);
        }
        if (ours.is_dead)
        {
            Assert.Equal((0, false), (ours.members.Count, ours.HasGridTrain()));
            return;
        }
        host.Run(1);
        // Enemies would hold the party up, so they are removed before the final walk.
        foreach (var foes in World.GetParties()) foes.Destroy();
        World.GetParties().Clear();
        ours.Move(1);
        host.Run(6);

        var living = party.members.Select(id => World.GetCharacterInstance(id)!).Where(member => member.hp > 0).ToList();
        Assert.Equal(living, ours.members.Select(member => member.instance));
        Assert.Equal(living.Count, World.characters.Count);
        Assert.IsType<MoveState>(ours.members[0].state_machine.current_state);
        Assert.All(ours.members.Skip(1), member => Assert.IsType<FollowState>(member.state_machine.current_state));
        int front = TileOf(ours.members[0]);
        // The index is the expected distance: with the front on 20, the member at index 2 may
        // stand on 17 to 19.
        Assert.All(ours.members.Index(), member => Assert.InRange(front - TileOf(member.Item) - member.Index, -1, 1));
    }

    private void Change(WorldParty ours, CharacterInstance[] reserve, SeededRandom random)
    {
        var party = ours.instance;
        int count = party.members.Count;
        // A draw whose guard fails changes nothing. Adding stops at five records and removing at
        // two.
        switch (random.Next(7))
        {
            case 0 when count < 5:
                if (reserve.FirstOrDefault(monster => !party.members.Contains(monster.id)) is { } next) party.AddMember(next.id, random.Next(count + 1));
                break;
            case 1 when count > 2: party.RemoveMember(party.members[random.Next(count)]); break;
            case 2: party.MoveMember(random.Next(count), random.Next(count)); break;
            case 3 when ours.members.Count > 1: ours.members[random.Next(ours.members.Count)].PrettyDie(null); break;
            case 4: Revive(ours, random.Next(count)); break;
            // Gives -1 or 1, never 0.
            case 5: ours.Move(random.Next(2) * 2 - 1); break;
            case 6 when ours.GetLeader() is { } leader && World.GetParties().All(foes => foes.is_dead):
                arena.Oppose(TileOf(leader) + 3, Make(2, kind, 60));
                break;
        }
    }

    private void Revive(WorldParty ours, int idx)
    {
        var fallen = ours.instance_members[idx];
        // Somebody alive, or fallen with a body still in the world, is not revived.
        if (fallen.hp > 0 || World.GetWorldCharacter(fallen.id) != null) return;
        Revivals.Track(fallen.id, -1);
        // Health is given back before SyncToInstance, so that the sync finds the member alive, and
        // Fulfill closes what Track opened under the same id and -1.
        fallen.hp = fallen.max_hp;
        ours.SyncToInstance();
        Revivals.Fulfill(fallen.id, -1);
    }
}
