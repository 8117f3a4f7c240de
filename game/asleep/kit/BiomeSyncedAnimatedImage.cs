/*
 * Gives the AnimatedImage on the same object the frames for the biome family that BiomeFollower
 * passes to Apply.
 */
using Engine;

namespace Vostle;

/// <summary>One animation for each family of biomes.</summary>
public sealed class BiomeSyncedAnimatedImage : BiomeFollower
{
    public IReadOnlyList<Sprite> forest_frames = [];
    public IReadOnlyList<Sprite> city_frames = [];
    public IReadOnlyList<Sprite> swamp_frames = [];
    public IReadOnlyList<Sprite> underworld_frames = [];

    protected override bool Apply(int family)
    {
        // The order gives the family numbers: 0 forest, 1 city, 2 swamp, 3 underworld. Another
        // number throws.
        IReadOnlyList<Sprite>[] frames = [forest_frames, city_frames, swamp_frames, underworld_frames];
        Get<AnimatedImage>()!.frames = frames[family];
        return true;
    }
}
