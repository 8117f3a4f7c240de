using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A party's bodies on the map, in a train behind their leader.</summary>
public sealed partial class WorldParty
{
    public Action<WorldParty>? on_respawn;
    public Action? on_die;
    public Action<WorldCharacter>? on_member_die;

    public readonly World world;
    public readonly PartyInstance instance;
    /// <summary>In the order of <see cref="PartyInstance.members"/>.</summary>
    public List<CharacterInstance> instance_members = [];
    public readonly List<WorldCharacter> members = [];
    /// <summary>0 for enemies.</summary>
    public float speed_bonus;
    public readonly Cell capture_rate_bonus = new(1);
    /// <summary>None for enemies.</summary>
    public AltarImpl? altar_impl;
    public Vector2 location;
    public WorldParty? target_party;
    public bool is_dead;
    public bool is_invulnerable;
    public ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();

    /// <summary>The player's.</summary>
    public WorldParty(World world, PartyInstance instance, Vector2 location)
    {
        this.world = world;
        this.instance = instance;
        this.location = location;
    }

    /// <summary>Enemies.</summary>
    public WorldParty(World world, List<CharacterInstance> instance, Vector2 location)
    {
        this.world = world;
        this.instance = new([.. instance.Select(character => character.id)], CharacterAllegiance.MONSTER);
        this.location = location;
        instance_members = instance;
    }

    /// <summary>Takes the bodies away, without a death.</summary>
    public void Destroy() { }

    public void Respawn() => instance.Respawn(world);

    /// <summary>None while the front monster waits to be revived.</summary>
    public WorldCharacter? GetLeader() => null;

    public WorldCharacter? GetTail() => members.LastOrDefault();
    public List<WorldCharacter> GetViewMembers() => members;
    public List<CharacterInstance> GetInstanceMembers() => instance_members;

    /// <summary>Its place in the train, or -1. Who waits to be revived keeps a place.</summary>
    public int GetIndex(WorldCharacter character) => -1;

    /// <summary>Between leader and tail.</summary>
    public Vector2 GetPosition() => default;

    public bool GetIsDead() => is_dead;
    public bool IsInvulnerable() => is_invulnerable;

    public void SetInvulnerable(bool value)
    {
        is_invulnerable = value;
        foreach (var member in members) member.SetInvulnerable(value);
    }

    /// <summary>Makes a body for every living member that has none.</summary>
    public void SyncToInstance() { }

    /// <summary>Takes a body out of the party; it stays in the world.</summary>
    public void RemoveMember(WorldCharacter character) { }

    public int ApplyTraitGoldFilter(int gold) => gold;

    public Dictionary<int, TributeEffect> GetActiveTributeEffects() => altar_impl?.GetActiveEffects() ?? [];
}
