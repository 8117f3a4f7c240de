using Engine;

namespace Vostle;

/// <summary>Bodies come and go with the members of the saved party.</summary>
public partial class WorldParty
{
    private const int last_car = 4;

    /// <summary>Makes a body for every living member that has none.</summary>
    public void SyncToInstance()
    {
        if (is_dead) return;
        if (!HasGridTrain()) CreateGridTrain();
        int car = 0;
        for (int i = 0; i < instance_members.Count; i++)
        {
            var member = instance_members[i];
            if (member.hp > 0)
            {
                if (GetBody(member.id) == null) AddMember(world.AddWorldCharacter(member, grid_train_cars[Math.Min(last_car, car)].Owner.Position), i);
                car++;
            }
            else if (IsPending(member)) car++;
        }
    }

    private WorldCharacter? GetBody(long id)
    {
        foreach (var member in members)
            if (member.instance.id == id) return member;
        return null;
    }

    private void AddMember(WorldCharacter character, int idx)
    {
        var og_leader = GetLeader();
        int car = 0, body = 0;
        for (int i = 0; i < idx; i++)
        {
            if (instance_members[i].hp > 0) body++;
            if (instance_members[i].hp > 0 || IsPending(instance_members[i])) car++;
        }
        members.Insert(Math.Min(body, members.Count), character);
        character.Owner.Position = grid_train_cars[Math.Min(last_car, car)].Owner.Position;
        character.SetParty(this);
        character.on_die += () => OnMemberDie(character);
        character.on_kill += (victim, party) => OnMemberKill(character, victim, party);
        character.SetAllegiance(instance.allegiance);
        character.SetDesiredDirection(party_direction);
        character.enemy_mask = (int)(instance.allegiance == CharacterAllegiance.MONSTER ? CharacterAllegiance.PLAYER : CharacterAllegiance.MONSTER);

        if (car == 0)
        {
            if (character != og_leader) AssignLeadership(character, og_leader);
            return;
        }
        StateModel state = og_leader?.state_machine.current_state is AttackState && target_party != null
            ? new AttackState(character, character.state_machine, target_party)
            : new FollowState(character, character.state_machine);
        SetStateOnceSpawned(character, state);
    }

    /// <summary>A body that is still appearing finishes that first.</summary>
    private static bool SetStateOnceSpawned(WorldCharacter character, StateModel state)
    {
        if (character.state_machine.current_state is not SpawnState spawn)
        {
            character.state_machine.SetState(state);
            return false;
        }
        spawn.next_state = state;
        return true;
    }

    private void AssignLeadership(WorldCharacter? new_leader, WorldCharacter? og_leader)
    {
        if (og_leader.Exists())
        {
            og_leader.state_machine.SetState(new FollowState(og_leader, og_leader.state_machine));
            og_leader.locomotion.on_hop -= OnLeaderHopListener;
        }
        if (!new_leader.Exists()) return;
        var lead = GetCarIdx(0)?.Owner ?? (og_leader.OrNone() ?? new_leader).Owner;
        new_leader.locomotion.on_hop += OnLeaderHopListener;
        var state = new BecomeLeader(new_leader, new_leader.state_machine, world.GetNearestTileIdx(lead.Position), !party_is_moving);
        if (SetStateOnceSpawned(new_leader, state) && new_leader.allegiance == CharacterAllegiance.MONSTER) SyncGridTrain(true, new_leader);
    }

    /// <summary>Takes a body out of the party; it stays in the world.</summary>
    public void RemoveMember(WorldCharacter character)
    {
        var leader = GetLeader();
        if (!members.Contains(character)) return;
        if (leader == character)
        {
            character.locomotion.on_hop -= OnLeaderHopListener;
            if (members.Count > 1 && !IsPending(character.instance)) AssignLeadership(members[1], character);
        }
        character.SetParty(null);
        members.Remove(character);
    }

    private void OnPartyAddMember(long character_id, int idx)
    {
        if (world.GetCharacterInstance(character_id) is not { } member) return;
        instance_members.Insert(Math.Min(idx, instance_members.Count), member);
        if (member.hp > 0 && HasGridTrain()) AddMember(world.AddWorldCharacter(member), idx);
    }

    private void OnPartyRemoveMember(long character_id, int idx)
    {
        var body = GetBody(character_id);
        instance_members.RemoveAll(member => member.id == character_id);
        if (body == null) return;
        RemoveMember(body);
        world.RemoveWorldCharacter(body);
    }

    private void OnPartyMoveMember(int source_idx, int dest_idx)
    {
        var og_front = GetFront();
        var moved = instance_members[source_idx];
        instance_members.RemoveAt(source_idx);
        instance_members.Insert(dest_idx, moved);
        if (GetBody(moved.id) is { } body)
        {
            members.Remove(body);
            members.Insert(Math.Min(instance_members.Take(dest_idx).Count(member => member.hp > 0), members.Count), body);
        }
        var front = GetFront();
        if (front != null && og_front != null && front != og_front) AssignLeadership(GetBody(front.id), GetBody(og_front.id));
    }

    private CharacterInstance? GetFront() => instance_members.Find(member => member.hp > 0 || IsPending(member)) ?? instance_members.FirstOrDefault();

    private void OnPartyRespawn()
    {
        foreach (var member in members.ToArray()) world.RemoveWorldCharacter(member);
        members.Clear();
        SyncToInstance();
        is_dead = false;
        on_respawn.Raise(this);
    }
}
