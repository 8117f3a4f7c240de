using Engine;

namespace Vostle;

/// <summary>How its members share the room in the picture. Where they fight stays as it is.</summary>
public partial class WorldParty
{
    private const float tile = World.tile_width * EngineUtil.pixels_per_unit;
    /// <summary>Of a wide monster; neighbours may cover the rest.</summary>
    private const float seen_share = 0.8f;
    private const float most_step_back = 10, room_at_home = 160, room_behind = 1.2f, room_before = 0.85f;
    /// <summary>Who is hit staggers back, and who crouches for a hop grows wide.</summary>
    private const float room_to_stagger = 10, aside = 8;
    /// <summary>Between any two; the rest of the room goes by their widths.</summary>
    private const float least_gap = 8;

    /// <summary>How many pixels behind its place a member is drawn: the wide get more room than the narrow, and nobody stands outside.</summary>
    public float GetStepBack(WorldCharacter member, int place)
    {
        int at = members.IndexOf(member);
        if (at < 0) return 0;
        int gap = members[0].IsEnemyBoss() ? gap_behind_boss : 0;
        float front = gap > 0 ? 0 : Math.Clamp(members[0].WidthAhead - tile / 2, 0, most_step_back), start = GetStepAside() + front;
        if (at == 0) return start;

        float width = 0, way = 0, room = GetRoom() - front, most = float.MaxValue;
        for (int i = 1; i < members.Count; i++)
        {
            // Every other one stands half behind the back of the one ahead, which must leave its face free.
            width += (members[i - 1].WidthBehind + members[i].WidthAhead) * (i % 2 == 0 ? room_behind : room_before);
            if (i == at) way = width;
            most = Math.Min(most, (room - members[i].WidthBehind - least_gap * i) / width);
        }
        float length = Math.Max(width * seen_share, tile * (members.Count - 1 + gap) - front) - least_gap * (members.Count - 1);
        return start + least_gap * at + Math.Min(length / width, most) * way - tile * (place + gap);
    }

    private bool IsPlayers => instance.allegiance == CharacterAllegiance.PLAYER;

    private bool IsAtHome => world.GetCurrentChunk()?.idx.IsHome() == true;

    /// <summary>From the leader to the furthest at which the last may end.</summary>
    private float GetRoom()
    {
        float room = IsAtHome ? room_at_home : Screen.Width / 2f / EngineUtil.GetRootScale() - (IsPlayers ? 0 : tile);
        return room - GetStepAside() - room_to_stagger;
    }

    /// <summary>
    /// The player's leader has its place in the middle of the screen, and the enemies' one a tile ahead. Drawn further left, both sides have
    /// nearly equal room. A boss stands where it is.
    /// </summary>
    private float GetStepAside() => IsPlayers ? IsAtHome ? 0 : aside : members[0].IsEnemyBoss() ? 0 : -aside;
}
