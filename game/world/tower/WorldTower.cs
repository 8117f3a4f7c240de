using Engine;

namespace Vostle;

/// <summary>The tower at home. It grows with every dimension of it that was beaten.</summary>
public sealed class WorldTower : Component
{
    public int max_level = 2;
    public string atlas_name = "forest_atlas";

    public int GetExpectedLevel() => Math.Min(max_level, VostleUtil.GetProfile().data.furthest_tower_map_reached_idx.depth_idx);

    public void SetLevel(int level) { }

    public IEnumerator<Wait> PrettySetLevel(int level) { yield break; }
}
