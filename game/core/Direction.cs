/*
 * Names four directions and turns them into unit steps with y upwards; any value but the first
 * three gives right.
 */
using System.Numerics;

namespace Vostle;

public enum Direction
{
    UP    = 0,
    DOWN  = 1,
    LEFT  = 2,
    RIGHT = 3,
}

public static class DirectionFuns
{
    public static Vector2 ToVector2(this Direction dir) => dir switch
    {
        Direction.UP => new(0, 1),
        Direction.DOWN => new(0, -1),
        Direction.LEFT => new(-1, 0),
        _ => new(1, 0),
    };
}
