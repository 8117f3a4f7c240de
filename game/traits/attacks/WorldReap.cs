using Engine;

namespace Vostle;

/// <summary>A scythe that strikes one monster.</summary>
public sealed class WorldReap : Component
{
    /// <summary>Pictures of the swing before the blow lands.</summary>
    private const float frames_to_blow = 20;

    public void Init(WorldCharacter target_character, Action<WorldCharacter> on_impact)
    {
        var scythe = Get<AnimatedSprite>()!;
        scythe.Play(() => Destroy(Owner));
        Tweens.Later(frames_to_blow / scythe.fps, () => on_impact(target_character)).Real();
    }
}
