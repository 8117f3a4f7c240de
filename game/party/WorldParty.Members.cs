using Engine;

namespace Vostle;

/// <summary>Bodies come and go with the members of the saved party.</summary>
public partial class WorldParty
{
    /// <summary>The index of the train's last mark. Further members would stand there too.</summary>
    private const int last_car = 4;

    /// <summary>The body whose hops the train follows.</summary>
    private WorldCharacter? hop_leader;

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
        int car = TranslateInstanceMemberIdx(idx, ignore_ressers: false);
        members.Insert(Math.Min(TranslateInstanceMemberIdx(idx, ignore_ressers: true), members.Count), character);
        character.Owner.Position = grid_train_cars[Math.Min(last_car, car)].Owner.Position;
        character.SetParty(this);
        character.on_die += () => OnMemberDie(character);
        character.on_kill += (victim, party) => OnMemberKill(character, victim, party);
        character.SetAllegiance(instance.allegiance);
        character.SetDesiredDirection(party_direction);
        character.enemy_mask = (int)(instance.allegiance == CharacterAllegiance.MONSTER ? CharacterAllegiance.PLAYER : CharacterAllegiance.MONSTER);

        if (car == 0)
        {
            // While the front awaits its revival there is no leader, yet somebody may still walk ahead.
            if (character != og_leader) AssignLeadership(character, og_leader ?? hop_leader);
            return;
        }
        StateModel state = og_leader?.state_machine.current_state is AttackState && target_party != null
            ? new AttackState(character, character.state_machine, target_party)
            : new FollowState(character, character.state_machine);
        SetStateOnceSpawned(character, state);
    }

    /// <summary>From the place in the saved party to the one in the train, or, without those who wait to be revived, among the bodies.</summary>
    private int TranslateInstanceMemberIdx(int idx, bool ignore_ressers)
    {
        int place = 0;
        for (int i = 0; i < idx; i++)
            if (instance_members[i].hp > 0 || !ignore_ressers && IsPending(instance_members[i])) place++;
        return place;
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
            Unfollow(og_leader);
        }
        if (!new_leader.Exists()) return;
        var lead = GetCarIdx(0)?.Owner ?? (og_leader.OrNone() ?? new_leader).Owner;
        new_leader.locomotion.on_hop += OnLeaderHopListener;
        hop_leader = new_leader;
        var state = new BecomeLeader(new_leader, new_leader.state_machine, world.GetNearestTileIdx(lead.Position), !party_is_moving);
        if (SetStateOnceSpawned(new_leader, state) && new_leader.allegiance == CharacterAllegiance.MONSTER) SyncGridTrain(true, new_leader);
    }

    private void Unfollow(WorldCharacter leader)
    {
        leader.locomotion.on_hop -= OnLeaderHopListener;
        if (hop_leader == leader) hop_leader = null;
    }

    /// <summary>Takes a body out of the party; it stays in the world.</summary>
    public void RemoveMember(WorldCharacter character)
    {
        var leader = GetLeader();
        if (!members.Contains(character)) return;
        if (leader == character)
        {
            Unfollow(character);
            if (members.Count > 1 && !IsPending(character.instance)) AssignLeadership(members[1], character);
        }
        character.SetParty(null);
        members.Remove(character);
    }

    private void OnPartyAddMember(long character_id, int idx)
    {
        if (world.GetCharacterInstance(character_id) is not { } member) return;
        instance_members.Add(member);
        SortMembers();
        if (member.hp > 0 && HasGridTrain()) AddMember(world.AddWorldCharacter(member), instance_members.IndexOf(member));
    }

    /// <summary>As in the saved party, which may name monsters that are no more.</summary>
    private void SortMembers()
    {
        instance_members.StableSort(member => instance.members.IndexOf(member.id));
        members.StableSort(member => instance.members.IndexOf(member.instance.id));
    }

    private void OnPartyRemoveMember(long character_id, int idx)
    {
        var body = GetBody(character_id);
        instance_members.RemoveAll(member => member.id == character_id);
        if (body == null) return;
        RemoveMember(body);
        world.RemoveWorldCharacter(body);
        // Only the fallen may be left; but a replacement comes within this very call.
        if (members.Count == 0 && instance_members.Count > 0) Tweens.Later(0, DieIfWiped);
    }

    private void OnPartyMoveMember(int source_idx, int dest_idx)
    {
        var og_front = GetFront();
        SortMembers();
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
