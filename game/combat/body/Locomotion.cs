/*
 * Carries a body over the tiles one hop at a time. MoveTo and MoveToward only set the goal; Step,
 * called with the time passed, starts the next hop once the rest is over and nothing animates the
 * body. JumpTween plays that hop, and EndHop runs on its completion, turns the body back to its
 * party's direction and ends the walk on the goal's tile. GetHeight reads the start and end that
 * JumpTween stored, and only while the body is in the air.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Moves a body in hops, from tile to tile.</summary>
public sealed class Locomotion(WorldCharacter world_character, World world)
{
    /// <summary>In seconds.</summary>
    private const float hop_time = 0.25f, crouch_time = 0.2f, leader_rest = 0.2f;
    /// <summary>In hundreds of art pixels.</summary>
    private const float hop_height = 0.1f;

    public Action<WorldCharacter>? on_hop;
    public readonly WorldCharacter character = world_character;
    public readonly World world = world;
    /// <summary>A point, or a direction when <see cref="has_destination"/> is false. Its y is the lane in both cases.</summary>
    public Vector2 destination;
    public bool has_destination;
    public bool is_moving;
    /// <summary>Seconds until the next hop may begin.</summary>
    public float hop_ttl;

    private Vector2 hop_start, hop_end;
    private bool is_in_air;
    /// <summary>
    /// Kept after the first hop, so that later hops don't allocate a new delegate.
    /// </summary>
    private Action? end_hop;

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

    /// <summary>
    /// Stays true after StopMoving(false) until the running hop has landed.
    /// </summary>
    public bool IsMoving() => is_moving || Tweens.IsAnimating(character.Owner);

    public void StopMoving(bool halt)
    {
        has_destination = is_moving = false;
        if (!halt) return;
        // With the tween killed, the flag is cleared by hand, so that GetHeight gives 0 at once.
        is_in_air = false;
        Tweens.Kill(character.Owner);
        // A hop killed halfway can leave the picture squeezed by its crouch.
        character.character_renderer.Owner.Scale = Vector2.One;
        character.AlignWithTile();
    }

    public void Step(float dt)
    {
        if (!is_moving || hop_ttl > Clock.Due || Tweens.IsAnimating(character.Owner))
        {
            // The rest runs down during the hop as well, so the two overlap instead of adding up.
            if (hop_ttl > 0) hop_ttl -= dt;
            return;
        }
        if (character.party is not { } party) return;
        int tile = GetTileIdx();
        if (has_destination)
        {
            int target = world.GetNearestTileIdx(destination);
            if (target == tile)
            {
                is_moving = false;
                return;
            }
            // The sign is 1 or -1 here, since an equal tile has returned above.
            character.SetDesiredDirection(Math.Sign(target - tile));
        }
        float jump_time = hop_time / GetSpeedFactor(party);
        // At a speed factor of 1 the leader waits 0.25 * 1.5 + 0.2 = 0.575 seconds. The others get
        // 0.25, less than the 0.45 that crouch and jump take, so only the animation holds them
        // back.
        hop_ttl = party.GetIndex(character) == 0 ? jump_time * 1.5f + leader_rest : jump_time;
        JumpTween(new(world.GetTileCenter(tile + character.desired_direction).X, destination.Y), hop_height, jump_time);
    }

    private int GetTileIdx() => world.GetNearestTileIdx(character.Owner.Position);

    private float GetSpeedFactor(WorldParty party)
    {
        float boost = character.AdBoosts?.GetMoveSpeedBoost() ?? 1;
        // Both bonuses count by half: a party bonus of 0.2 and a boost of 2 give 1 + 0.1 + 0.5 =
        // 1.6.
        return 1 + party.speed_bonus * 0.5f + (boost - 1) * 0.5f;
    }

    /// <summary>Crouches, jumps and stretches again.</summary>
    public Tween JumpTween(Vector2 dest, float jump_power, float jump_time)
    {
        (hop_start, hop_end, is_in_air) = (character.Owner.Position, dest, true);
        var display = character.character_renderer.Owner;
        const EaseKind soft = EaseKind.InOutSine;
        var jump = Tweens.Sequence()
            .Append(display.ScaleYTo(0.8f, crouch_time).Ease(soft))
            .Insert(0.1f, display.ScaleXTo(1.2f, 0.1f).Ease(soft))
            .Insert(crouch_time, character.Owner.Jump(dest, jump_power, jump_time))
            .Insert(crouch_time, display.ScaleYTo(1, jump_time / 2).Ease(soft))
            .Insert(crouch_time, display.ScaleXTo(1, jump_time / 2).Ease(soft))
            .Bind(character.Owner)
            .OnComplete(end_hop ??= EndHop);
        // Listeners hear of the hop while the body still crouches on the ground.
        on_hop.Raise(character);
        return jump;
    }

    /// <summary>How far its feet are above the ground.</summary>
    public float GetHeight()
    {
        float way = hop_end.X - hop_start.X;
        // A hop on the spot has no way to measure progress by; it counts as height 0 and avoids a
        // division by zero.
        if (!is_in_air || way == 0) return 0;
        var place = character.Owner.Position;
        // The ground is the straight line from start to end. Halfway from y 0 to y 0.1 it lies at
        // 0.05, so a body at y 0.15 is 0.1 high.
        return place.Y - float.Lerp(hop_start.Y, hop_end.Y, (place.X - hop_start.X) / way);
    }

    private void EndHop()
    {
        is_in_air = false;
        if (character.party is { } party) character.SetDesiredDirection(party.GetDirection());
        if (has_destination && world.GetNearestTileIdx(destination) == GetTileIdx()) is_moving = false;
    }
}
