using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Moves a body in hops, from tile to tile.</summary>
public sealed class Locomotion(WorldCharacter world_character, World world)
{
    public Action<WorldCharacter>? on_hop;
    public readonly WorldCharacter character = world_character;
    public readonly World world = world;
    /// <summary>A point, or a direction when <see cref="has_destination"/> is false. Its y is the lane in both cases.</summary>
    public Vector2 destination;
    public bool has_destination;
    public bool is_moving;
    public float hop_ttl;

    public void MoveTo(Vector2 dest)
    {
        has_destination = is_moving = true;
        destination = dest;
    }

    public void MoveToward(Vector2 dir)
    {
        has_destination = false;
        is_moving = true;
        destination = dir;
    }

    public bool IsMoving() => is_moving || Tweens.IsAnimating(character.Owner);

    public void StopMoving(bool halt) => has_destination = is_moving = false;

    public void Step(float dt) { }

    public Tween JumpTween(Vector2 dest, float jump_power, float jump_time) => default;
}
