using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Where its body is drawn: a little higher or lower than its place, so that everybody is seen in a crowd.</summary>
public partial class WorldCharacter
{
    /// <summary>In art pixels.</summary>
    private const float lower = 7, most_higher = 6;
    /// <summary>How fast a body goes to its new height: the higher, the faster.</summary>
    private const float stand_pull = 8;
    /// <summary>In hundreds of art pixels: a body so near to its height is there.</summary>
    private const float close = 0.002f;

    private bool has_stand;

    /// <summary>Carries the body's picture, its aura and its shadow.</summary>
    public SceneObject stand;
    /// <summary>Stays on the ground below its picture, with all that belongs there.</summary>
    public SceneObject ground;

    /// <summary>Where its picture touches the ground, in the world's units.</summary>
    public Vector2 Feet => Owner.Position + stand.Position + new Vector2(character_renderer.Owner.Parent!.X, 0);

    // Widths are in art pixels, from the feet.

    public float WidthAhead => plain!.Width * (1 - plain.Pivot.X);

    public float WidthBehind => plain!.Width * (IsEnemyBoss() ? plain.Pivot.X * boss_size + 0.5f : plain.Pivot.X);

    public float WidthLeft => actual_direction == 1 ? WidthBehind : WidthAhead;

    public float WidthRight => actual_direction == 1 ? WidthAhead : WidthBehind;

    /// <summary>Every other monster steps forward, to the player. Whoever is shorter than the one before it stands higher, or nobody would see it.</summary>
    private void Stand(int place, float dt)
    {
        if (party == null) return;
        int at = party.members.IndexOf(this);
        float hidden = at > 0 ? party.members[at - 1].plain!.Height - plain!.Height : 0;
        float height = (place % 2 == 1 ? -lower : Math.Clamp(hidden / 2 - 2, 0, most_higher)) / EngineUtil.pixels_per_unit;
        bool is_there = !has_stand || MathF.Abs(stand.Y - height) < close;
        stand.Y = is_there ? height : float.Lerp(stand.Y, height, 1 - MathF.Exp(-stand_pull * dt));
        has_stand = true;
    }
}
