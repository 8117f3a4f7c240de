using System.Numerics;

namespace Engine;

/// <summary>
/// Makes an object in the world touchable. Boxes lie one behind the other as their objects' sprites are drawn; a box without a sprite
/// says itself where it lies.
/// </summary>
public sealed class TouchBox : Component
{
    internal static readonly List<TouchBox> All = [];

    static TouchBox() => Host.OnReset(All.Clear);

    /// <summary>In the object's own units.</summary>
    public Vector2 Size { get; set; }

    /// <summary>From the object's place to the box's middle.</summary>
    public Vector2 Offset { get; set; }

    public Layer Layer { get; set; } = Layer.Character;

    protected override void TurnedOn() => All.Add(this);

    protected override void TurnedOff() => All.Remove(this);

    internal bool Holds(Vector2 world)
    {
        ref readonly var matrix = ref Owner.Matrix;
        if (matrix.A * matrix.D == matrix.B * matrix.C) return false;
        var way = Vector2.Abs(matrix.Back(world) - Offset) * 2;
        return way.X <= Size.X && way.Y <= Size.Y;
    }

    /// <summary>Above 0: this one lies in front.</summary>
    internal int CompareTo(TouchBox other)
    {
        var (layer, order) = Place();
        var (otherLayer, otherOrder) = other.Place();
        if (layer != otherLayer) return layer.CompareTo(otherLayer);
        if (order != otherOrder) return order.CompareTo(otherOrder);
        return Owner.Z != other.Owner.Z ? other.Owner.Z.CompareTo(Owner.Z) : Owner.CompareInTree(other.Owner);
    }

    private (Layer, int) Place() => Owner.Visual is SpriteRenderer sprite ? (sprite.Layer, sprite.Order) : (Layer, 0);
}
