using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A list of cards comes to rest where a card begins, so that no words are cut in half. It goes on the way it was pushed.</summary>
public sealed class CardStops : Component, IDrag, IWheel, IFrame
{
    /// <summary>In layout units a second: a list that scrolls more slowly comes to rest.</summary>
    private const float slow = 90;
    /// <summary>In layout units: whoever has pushed the list less far stays at the same card.</summary>
    private const float least_push = 3;
    /// <summary>How quickly a glide gets faster and slows down, in layout units a second in each second. The next card arrives after a quarter of a second.</summary>
    private const float starting = 15000, braking = 4000;
    /// <summary>The part of a notch that already brings the next card, since a touchpad sends notches bit by bit.</summary>
    private const float least_turn = 0.25f;
    /// <summary>Seconds without a movement of the wheel, after which notches are counted anew.</summary>
    private const float turn_pause = 0.3f;

    /// <summary>Where the list stood last, or glides to.</summary>
    private float rest;
    private bool is_gliding;
    /// <summary>How far the wheel has been turned without a pause, in notches, and the cards that this has brought.</summary>
    private float turned;
    private int brought;
    private double last_turn;

    /// <summary>The distance from one card to the next, in layout units.</summary>
    public float pitch;
    /// <summary>How much of the card before the first whole one stays visible, in layout units.</summary>
    public float peek;

    private ScrollView View => Get<ScrollView>()!;

    private Rectangle Content => View.Content!.Get<Rectangle>()!;

    private float End => MathF.Max(0, Content.Width - Get<Rectangle>()!.Width);

    public void DragBegin(in PointerEvent e) => (rest, is_gliding) = (Content.X, false);

    public void Drag(in PointerEvent e) { }

    /// <summary>A card for each notch.</summary>
    public void Wheel(Vector2 notches)
    {
        float turn = notches.X - notches.Y;
        if (View.IsDragged) return;
        if (turn * turned < 0 || Clock.RealNow - last_turn > turn_pause) (turned, brought) = (0, 0);
        turned += turn;
        last_turn = Clock.RealNow;
        int cards = MathF.Sign(turned) * (int)MathF.Ceiling(MathF.Abs(turned) - least_turn);
        if (cards != brought) Go(cards - brought);
        brought = cards;
    }

    /// <summary>Glides some cards to the right, or to the left with a number below 0: from where the list is gliding to, if it does.</summary>
    public void Go(int cards)
    {
        float at = CardAt(is_gliding ? rest : Content.X);
        GlideTo((cards > 0 ? MathF.Floor(at) : MathF.Ceiling(at)) + cards);
    }

    public void Frame(float dt)
    {
        // A finger has stopped them, perhaps to press one of their buttons.
        if (View.IsDragged || View.Velocity == Vector2.Zero && IsTouched()) return;
        if (!is_gliding && MathF.Abs(View.Velocity.X) <= slow) Settle();
        if (is_gliding) Glide();
    }

    private bool IsTouched()
    {
        for (int i = 0; i < Input.Touches.Count; i++)
            if (Ui.Covers(Owner, Input.Touches[i].Start)) return true;
        return false;
    }

    private void Settle()
    {
        float x = Content.X, push = x - rest, at = CardAt(x);
        // Beyond its ends the list springs back by itself.
        if (x > 0 || x < -End) return;
        GlideTo(MathF.Abs(push) < least_push ? MathF.Round(at) : push < 0 ? MathF.Ceiling(at) : MathF.Floor(at));
    }

    /// <summary>Leaves the moving to the view, which keeps to whole units.</summary>
    private void Glide()
    {
        float dt = Clock.RealDt, way = rest - Content.X, speed = View.Velocity.X, gain = starting * dt;
        speed += Math.Clamp(MathF.CopySign(MathF.Sqrt(2 * braking * MathF.Abs(way)), way) - speed, -gain, gain);
        is_gliding = MathF.Abs(way) > speed * MathF.Sign(way) * dt;
        if (!is_gliding) Content.X = rest;
        View.Velocity = new(is_gliding ? speed : 0, 0);
    }

    private float CardAt(float x) => (peek - x) / pitch;

    private float PlaceOf(float card) => -Math.Clamp(card * pitch - peek, 0, End);

    private void GlideTo(float card)
    {
        rest = PlaceOf(card);
        is_gliding = rest != Content.X;
    }
}
