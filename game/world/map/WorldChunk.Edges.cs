using Engine;

namespace Vostle;

public partial class WorldChunk
{
    /// <summary>Between the last enemies and the end of the map, in the world's own units.</summary>
    private const float room_behind_enemies = 0.3f;

    public float GetLocalWidth() => def.length * units_per_length;

    public float GetWorldWidth() => GetLocalWidth() * Owner.WorldScale.X;

    /// <summary>In the world's own coordinates; never narrower than the screen.</summary>
    public (float left, float right) GetLocalEdges()
    {
        float left = Owner.X, far = furthest_enemy_x < 0 ? GetLocalWidth() : furthest_enemy_x + room_behind_enemies;
        return (left, left + MathF.Max(far, GetScreenWidth()));
    }

    public (float left, float right) GetWorldEdges()
    {
        float left = Owner.WorldPosition.X, far = furthest_enemy_x < 0 ? GetWorldWidth() : (furthest_enemy_x + room_behind_enemies) * Owner.WorldScale.X;
        return (left, left + far);
    }

    /// <summary>In local units.</summary>
    private static float GetScreenWidth() => Screen.Width / EngineUtil.GetRootScale() / EngineUtil.pixels_per_unit;
}
