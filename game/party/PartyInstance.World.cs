using Engine;

namespace Vostle;

/// <summary>The members as they stand in the world.</summary>
public partial class PartyInstance
{
    /// <summary>The index of the first member with health left, or -1.</summary>
    public int GetFirstLiveIdx(World world) => members.FindIndex(id => world.GetCharacterInstance(id)?.hp > 0);

    /// <summary>The id of a member by its place among those that live on the map: 0 when nobody lives, -1 when there are fewer.</summary>
    public long GetIthLivingMember(int i, World world)
    {
        bool has_any = false;
        foreach (long id in members)
        {
            if (!IsLiving(id, world)) continue;
            if (i-- == 0) return id;
            has_any = true;
        }
        return has_any ? -1 : 0;
    }

    public int GetNumLivingMembers(World world)
    {
        int count = 0;
        foreach (long id in members)
            if (IsLiving(id, world)) count++;
        return count;
    }

    /// <summary>Heals all members fully.</summary>
    public void Respawn(World world)
    {
        foreach (long id in members)
            if (world.GetCharacterInstance(id) is { } character) character.hp = character.max_hp;
        on_respawn.Raise();
    }

    private static bool IsLiving(long id, World world) => world.GetWorldCharacter(id)?.IsAlive() == true;
}
