using Engine;

namespace Vostle;

/// <summary>The tower at home. It grows with every dimension of it that was beaten.</summary>
public sealed class WorldTower : Component
{
    /// <summary>Seconds in which the old look fades out, and the new one in.</summary>
    private const float fade_time = 3;

    public int max_level = 2;
    public string atlas_name = "forest_atlas";
    /// <summary>The smoke over the chimney, which only the first look has.</summary>
    public SceneObject? smoke;

    protected override void Created()
    {
        atlas_name = VostleUtil.GetProfile().IsForestCorrupted() ? "shadow_forest" : "forest_atlas";
        SetLevel(GetExpectedLevel());
    }

    public int GetExpectedLevel() => Math.Min(max_level, VostleUtil.GetProfile().data.furthest_tower_map_reached_idx.depth_idx);

    public void SetLevel(int level)
    {
        Get<SpriteRenderer>()!.Sprite = AtlasProvider.Get(atlas_name, $"home_base_tower_{Math.Clamp(level, 0, max_level)}")
            ?? AtlasProvider.Get("forest_atlas", "home_base_tower_0");
        if (smoke != null) smoke.Active = level <= 0;
    }

    /// <summary>Fades the old look out and the new one in. By the real clock, since nothing can be touched meanwhile and a pause could not be ended.</summary>
    public IEnumerator<Wait> PrettySetLevel(int level)
    {
        var renderer = Get<SpriteRenderer>()!;
        SetLevel(level - 1);
        // Smoke that stayed would hang in the sky without a chimney.
        smoke?.Get<SpriteRenderer>()!.Fade(0, fade_time).Real();
        yield return Wait.For(renderer.Fade(0, fade_time).Real());
        SetLevel(level);
        yield return Wait.For(renderer.Fade(1, fade_time).Real());
    }
}
