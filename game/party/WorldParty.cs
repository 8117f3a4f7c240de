using System.Numerics;

namespace Vostle;

/// <summary>A party's bodies on the map, in a train behind their leader.</summary>
public sealed partial class WorldParty
{
    /// <summary>The tributes of a party without an altar. One object for all, since every blow asks.</summary>
    private static readonly Dictionary<int, TributeEffect> no_effects = [];

    public Action<WorldParty>? on_respawn;
    public Action? on_die;
    public Action<WorldCharacter>? on_member_die;

    public readonly World world;
    public readonly PartyInstance instance;
    /// <summary>In the order of <see cref="PartyInstance.members"/>.</summary>
    public List<CharacterInstance> instance_members = [];
    public readonly List<WorldCharacter> members = [];
    /// <summary>What the tap battery adds to the party's speed, as a share; 0 for enemies.</summary>
    public float speed_bonus;
    /// <summary>No capture asks for it.</summary>
    public readonly Cell capture_rate_bonus = new(1);
    /// <summary>The altar that strengthens the party; none for enemies.</summary>
    public AltarImpl? altar_impl;
    public Vector2 location;
    public WorldParty? target_party;
    public bool is_dead;
    public bool is_invulnerable;
    public ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();

    /// <summary>The player's party.</summary>
    public WorldParty(World world, PartyInstance instance, Vector2 location)
    {
        (this.world, this.instance, this.location) = (world, instance, location);
        altar_impl = VostleUtil.GetBuildingHost()?.GetImpl<AltarImpl>(BuildingID.ALTAR);
        instance.on_move_member += OnPartyMoveMember;
        instance.on_respawn += OnPartyRespawn;
        instance_members = [.. instance.members.Select(world.GetCharacterInstance).OfType<CharacterInstance>()];
        Begin();
    }

    /// <summary>A party of enemies.</summary>
    public WorldParty(World world, List<CharacterInstance> instance, Vector2 location)
    {
        (this.world, this.location) = (world, location);
        this.instance = new([.. instance.Select(character => character.id)], CharacterAllegiance.MONSTER);
        instance_members = instance;
        Begin();
    }

    private void Begin()
    {
        instance.on_add_member += OnPartyAddMember;
        instance.on_remove_member += OnPartyRemoveMember;
        if (res_tracker != null) res_tracker.on_cancel += OnRevivalCancelled;
        SyncToInstance();
    }

    /// <summary>Takes the bodies away, without a death. Whoever is dying goes by itself when it has tumbled.</summary>
    public void Destroy()
    {
        for (int i = members.Count - 1; i >= 0; i--)
        {
            var member = members[i];
            RemoveMember(member);
            if (!member.has_died) world.RemoveWorldCharacter(member);
        }
        instance.on_add_member -= OnPartyAddMember;
        instance.on_remove_member -= OnPartyRemoveMember;
        instance.on_move_member -= OnPartyMoveMember;
        instance.on_respawn -= OnPartyRespawn;
        if (res_tracker != null) res_tracker.on_cancel -= OnRevivalCancelled;
        is_dead = true;
        ClearGridTrain();
    }

    public void Respawn() => instance.Respawn(world);

    /// <summary>None while the front monster waits to be revived.</summary>
    public WorldCharacter? GetLeader()
    {
        if (members.Count == 0) return null;
        bool is_awaited = false;
        foreach (var member in instance_members)
        {
            is_awaited |= IsPending(member);
            if (member.hp > 0) return is_awaited ? null : members[0];
        }
        return members[0];
    }

    public WorldCharacter? GetTail() => members.Count == 0 ? null : members[^1];
    public List<WorldCharacter> GetViewMembers() => members;
    public List<CharacterInstance> GetInstanceMembers() => instance_members;

    /// <summary>A member's place in the train, or -1. Who waits to be revived keeps a place.</summary>
    public int GetIndex(WorldCharacter character)
    {
        int idx = 0;
        foreach (var member in instance_members)
        {
            if (member.id == character.instance.id) return idx;
            if (member.hp > 0 || IsPending(member)) idx++;
        }
        return -1;
    }

    /// <summary>The middle between leader and tail.</summary>
    public Vector2 GetPosition()
    {
        if (GetTail() is not { } tail) return GetCarIdx(2)?.Owner.Position ?? Vector2.Zero;
        return GetLeader() is { } leader ? (leader.Owner.Position + tail.Owner.Position) / 2 : tail.Owner.Position;
    }

    public bool GetIsDead() => is_dead;
    public bool IsInvulnerable() => is_invulnerable;

    public void SetInvulnerable(bool value)
    {
        is_invulnerable = value;
        foreach (var member in members) member.SetInvulnerable(value);
    }

    public Dictionary<int, TributeEffect> GetActiveTributeEffects() => altar_impl?.GetActiveEffects() ?? no_effects;

    /// <summary>Whether a fallen member waits to be revived.</summary>
    public bool HasPending()
    {
        foreach (var member in instance_members)
            if (IsPending(member)) return true;
        return false;
    }

    private bool IsPending(CharacterInstance member) => res_tracker != null && res_tracker.IsPendingResurrection(member.id);
}
