using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Moves its object up and down by whole pixels, as a sign that something waits for a tap.</summary>
public sealed class Nodding : Component, IFrame
{
    private const double nod_time = 0.8;
    private static readonly Vector2 way = new(0, 2);

    private bool is_up;

    public void Frame(float dt) => Show(Clock.RealNow % nod_time < nod_time / 2);

    /// <summary>A hidden object is at rest, so that it can be placed.</summary>
    protected override void TurnedOff() => Show(false);

    private void Show(bool up)
    {
        if (up == is_up) return;
        is_up = up;
        Get<Rectangle>()!.Anchored += up ? way : -way;
    }
}
