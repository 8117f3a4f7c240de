using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// For what stands over the world, where one taps quickly: after it has appeared or moved, it takes no press until it has been seen and the
/// finger has rested. Meanwhile the taps reach what they were meant for.
/// </summary>
public sealed class SettlesFirst : Component, ILate
{
    /// <summary>Longer than between two quick taps, shorter than between two tries.</summary>
    private const float rest = 0.4f;

    /// <summary>At first, whoever was tapping right here may go on more slowly without having seen it.</summary>
    private const float rest_on_the_spot = 1.2f, time_to_be_seen = 6;

    /// <summary>In the interface's units: a sign that only nods stays where it is.</summary>
    private const float moved_away = 12;

    /// <summary>A tap too many would pay for something, or send the team away.</summary>
    public bool is_costly;

    /// <summary>Also later on, whoever taps the world quickly doesn't press it by a tap that goes astray.</summary>
    public bool shuns_quick_taps;

    private Group group;
    private Canvas canvas;
    private IDisposable? block;
    private Vector2 place;
    private double moved_at;

    private float RestNeeded => is_costly && Clock.RealNow - moved_at < time_to_be_seen && Input.LastTouch is { } last && Ui.Covers(Owner, last) ? rest_on_the_spot : rest;

    protected override void Created()
    {
        if (Get<Group>() == null) Owner.Add(new Group());
        (group, canvas) = (Get<Group>()!, Owner.GetInParents<Canvas>()!);
    }

    protected override void TurnedOn() => Unsettle();

    private void Unsettle()
    {
        moved_at = Clock.RealNow;
        block ??= group.BlockTouches();
    }

    public void Late(float dt)
    {
        // None shows it while it lies under the open shop.
        if (Ui.ViewOf(Owner) is not { } view) return;
        var now_at = view.ToScreen(Owner.WorldPosition) / canvas.UnitPixels;
        if (Vector2.Distance(place, now_at) > moved_away)
        {
            place = now_at;
            Unsettle();
        }
        if (shuns_quick_taps && Input.TimeSinceTouch < rest && Input.LastTouch is { } last && !Ui.Covers(Owner, last)) block ??= group.BlockTouches();
        if (block == null || Math.Min(Input.TimeSinceTouch, Clock.RealNow - moved_at) < RestNeeded) return;
        block.Dispose();
        block = null;
    }
}
