using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a part of its content, which is dragged, thrown and wheeled along. It takes touches in its whole area and cuts off what
/// lies outside. It moves by the real clock, so lists scroll while the game is paused.
/// </summary>
public sealed class ScrollView : Component, IDown, IDrag, IWheel, IFrame, IPooled
{
    /// <summary>The share of the content's speed that is left after a second.</summary>
    private const float Glide = 0.1f;

    /// <summary>How quickly the content springs back at its ends, and its speed follows the finger's: shares a second.</summary>
    private const float SpringRate = 14, SpeedRate = 20;
    /// <summary>Units a second. Slower content stops.</summary>
    private const float Slowest = 4;
    /// <summary>Seconds.</summary>
    private const float LongestFrame = 0.1f;
    /// <summary>Units. A smaller gap at an end is only a rounding error.</summary>
    private const float Nothing = 0.01f;

    private readonly List<int> fingers = [];
    private Vector2 place, written, before;
    /// <summary>Whom the content follows, and where both were when he took hold of it.</summary>
    private int holder;
    private Vector2 atStart, heldAt;

    /// <summary>A child that is larger than the view.</summary>
    public SceneObject? Content { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>On: it springs back at its ends. Off: it can be moved anywhere.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Units a notch of the mouse wheel moves; 0 switches it off.</summary>
    public float WheelSensitivity { get; set; } = 40;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragged => fingers.Count > 0;

    /// <summary>Shares of the hidden length: x 0 = left end, y 1 = top.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (Content?.Rect == null) return new(0, 1);
            var (hidden, corner) = (Hidden(), Corner());
            return new(hidden.X <= 0 ? 0 : -corner.X / hidden.X, hidden.Y <= 0 ? 1 : -corner.Y / hidden.Y);
        }
        set
        {
            if (Content?.Rect == null) return;
            Velocity = Vector2.Zero;
            var hidden = Vector2.Max(Vector2.Zero, Hidden());
            TakePlace();
            // What is shorter than the view hangs at the top and begins at the left.
            var target = new Vector2(-value.X * hidden.X, Hidden().Y <= 0 ? -Hidden().Y : -value.Y * hidden.Y);
            MoveBy(Free(target - Corner()));
        }
    }

    protected override void Created() => Owner.Rect!.Clips = true;

    protected override void TurnedOff()
    {
        fingers.Clear();
        Velocity = Vector2.Zero;
    }

    /// <summary>Whoever opens the list next begins at its start.</summary>
    void IPooled.Returned() => NormalizedPosition = new(0, 1);

    public void Down(in PointerEvent e) => Velocity = Vector2.Zero;

    public void DragBegin(in PointerEvent e)
    {
        if (Content?.Rect == null) return;
        // A further finger takes over from where it is by now: the content must not jump.
        Hold(e.Id, IsDragged ? e.Position : e.Start);
        fingers.Add(e.Id);
        before = place;
        Velocity = Vector2.Zero;
    }

    /// <summary>Of several fingers the last one moves the content.</summary>
    public void Drag(in PointerEvent e)
    {
        if (!IsDragged || fingers[^1] != e.Id || e.Camera is not { } view) return;
        if (holder != e.Id) Hold(e.Id, e.Position - e.Delta);
        var matrix = view.Onto(Owner.Matrix);
        var target = atStart + Free((e.Position - heldAt) / new Vector2(matrix.A, matrix.D));
        MoveBy(target - place);
        // Beyond its end it follows only half as far.
        if (IsElastic) MoveBy(Overshoot() / 2);
    }

    public void DragEnd(in PointerEvent e) => fingers.Remove(e.Id);

    private void Hold(int finger, Vector2 at)
    {
        TakePlace();
        (holder, heldAt, atStart) = (finger, at, IsElastic ? place - Overshoot() : place);
    }

    public void Wheel(Vector2 notches)
    {
        if (WheelSensitivity == 0 || Content?.Rect == null || IsDragged) return;
        TakePlace();
        Velocity = Vector2.Zero;
        // The wheel that everybody has turns up and down, and moves also what lies sideways.
        MoveBy(Free(Vertical ? -notches : new(notches.Y - notches.X, 0)) * WheelSensitivity);
        if (IsElastic) MoveBy(Overshoot());
    }

    public void Frame(float dt)
    {
        if (Content?.Rect == null) return;
        dt = MathF.Min(Clock.RealDt, LongestFrame);
        TakePlace();
        if (IsDragged)
        {
            if (dt > 0) Velocity = Vector2.Lerp(Velocity, (place - before) / dt, MathF.Min(1, SpeedRate * dt));
            before = place;
            return;
        }
        var back = IsElastic ? Overshoot() : Vector2.Zero;
        if (back != Vector2.Zero)
        {
            Velocity = Vector2.Zero;
            MoveBy(back.Length() < 0.5f ? back : back * (1 - MathF.Exp(-SpringRate * dt)));
            return;
        }
        if (Velocity == Vector2.Zero) return;
        MoveBy(Velocity * dt);
        Velocity *= MathF.Pow(Glide, dt);
        if (Velocity.Length() < Slowest) Velocity = Vector2.Zero;
    }

    private Vector2 Free(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    private Vector2 ContentSize => Content!.Rect!.Size * Content.Scale;

    /// <summary>How much longer the content is than the view.</summary>
    private Vector2 Hidden() => ContentSize - Owner.Rect!.Size;

    /// <summary>From the view's lower left corner to the content's.</summary>
    private Vector2 Corner() => place - written + Content!.Position + Content.Rect!.Min * Content.Scale - Owner.Rect!.Min;

    /// <summary>The way back to the nearest place without a gap at an end.</summary>
    private Vector2 Overshoot()
    {
        Vector2 hidden = Hidden(), corner = Corner();
        float x = hidden.X <= 0 ? -corner.X : Math.Clamp(corner.X, -hidden.X, 0) - corner.X;
        float y = hidden.Y <= 0 ? -hidden.Y - corner.Y : Math.Clamp(corner.Y, -hidden.Y, 0) - corner.Y;
        return Free(new(MathF.Abs(x) < Nothing ? 0 : x, MathF.Abs(y) < Nothing ? 0 : y));
    }

    /// <summary>Takes over where others have put the content; else goes on from the exact place, not from the rounded one.</summary>
    private void TakePlace()
    {
        if (Content!.Position != written) place = written = Content.Position;
    }

    /// <summary>The content's corner stands on whole units, so that all its parts move in the same frame.</summary>
    private void MoveBy(Vector2 way)
    {
        if (way == Vector2.Zero) return;
        place += way;
        var corner = Corner();
        Content!.Position = place + new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) - corner;
        written = Content.Position;
    }
}
