/*
 * Drops a randomly chosen rock to just below the target's feet, then reports the impact and
 * bursts.
 */
using Engine;

namespace Vostle;

/// <summary>A rock that falls on a monster.</summary>
public sealed class WorldRockfall : Missile
{
    private const float fall_time = 0.35f, below = 0.16f;

    public IReadOnlyList<Sprite> rock_sprites;

    protected override void Created()
    {
        base.Created();
        Get<SpriteRenderer>()!.Sprite = Util.Choose(rock_sprites);
    }

    /// <summary>
    /// The landing height is read once, here, so a target that moves later does not change the
    /// fall.
    /// </summary>
    public void Init(WorldCharacter target_character, Action? on_impact) =>
        Owner.MoveY(target_character.Feet.Y - below, fall_time).Ease(EaseKind.InQuad).OnComplete(() =>
        {
            on_impact.Raise();
            Burst();
        });
}
