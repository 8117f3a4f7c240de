using System.Text.Json.Serialization;
using Engine;

namespace Vostle;

/// <summary>An ordered list of monsters with a side, the front of the party first.</summary>
public sealed partial class PartyInstance
{
    public const int max_members = 5;

    public List<long> members;
    public CharacterAllegiance allegiance;

    /// <summary>The monster's id and its index.</summary>
    [JsonIgnore] public Action<long, int>? on_add_member;
    [JsonIgnore] public Action<long, int>? on_remove_member;
    /// <summary>The member's old and new index.</summary>
    [JsonIgnore] public Action<int, int>? on_move_member;
    [JsonIgnore] public Action? on_respawn;

    public PartyInstance() : this(null, CharacterAllegiance.PLAYER) { }

    public PartyInstance(List<long>? members, CharacterAllegiance allegiance)
    {
        this.members = members ?? [];
        this.allegiance = allegiance;
    }

    /// <summary>Index -1 appends. A full player party refuses, even one of its own members.</summary>
    public void AddMember(long character_id, int idx)
    {
        if (allegiance == CharacterAllegiance.PLAYER && members.Count >= max_members) return;
        int old_idx = members.IndexOf(character_id);
        if (old_idx >= 0)
        {
            RemoveMember(character_id);
            if (old_idx < idx) idx--;
        }
        if (idx == -1) idx = members.Count;
        members.Insert(idx, character_id);
        on_add_member.Raise(character_id, idx);
    }

    public void RemoveMember(long character_id)
    {
        int idx = members.IndexOf(character_id);
        members.RemoveAt(idx);
        on_remove_member.Raise(character_id, idx);
    }

    public void ReplaceMember(int idx, long replacement_id)
    {
        RemoveMember(members[idx]);
        AddMember(replacement_id, idx);
    }

    public void MoveMember(int src_idx, int dest_idx)
    {
        long character_id = members[src_idx];
        members.RemoveAt(src_idx);
        members.Insert(dest_idx, character_id);
        on_move_member.Raise(src_idx, dest_idx);
    }
}
