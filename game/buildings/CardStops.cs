using Engine;

namespace Vostle;

/// <summary>A list of cards comes to rest where a card begins, so that no words are cut in half. It goes on the way it was pushed.</summary>
public sealed class CardStops : Component, IDrag, IFrame
{
    /// <summary>In layout units a second: a list that scrolls more slowly comes to rest.</summary>
    private const float slow = 90;
    /// <summary>In layout units: whoever has pushed the list less far stays at the same card.</summary>
    private const float least_push = 3;
    private const float glide_time = 0.25f;

    private float rest;
    private bool is_dragged;

    /// <summary>The distance from one card to the next, in layout units.</summary>
    public float pitch;
    /// <summary>How much of the card before the first whole one stays visible, in layout units.</summary>
    public float peek;

    private Rectangle Content => Get<ScrollView>()!.Content!.Get<Rectangle>()!;

    private float End => MathF.Max(0, Content.Width - Get<Rectangle>()!.Width);

    public void DragBegin(in PointerEvent e)
    {
        is_dragged = true;
        Tweens.Kill(Content.Owner);
    }

    public void Drag(in PointerEvent e) { }

    public void DragEnd(in PointerEvent e) => is_dragged = false;

    /// <summary>Glides some cards to the right, or to the left with a number below 0.</summary>
    public void Go(int cards) => GlideTo(MathF.Round(CardAt(rest)) + cards);

    public void Frame(float dt)
    {
        var view = Get<ScrollView>()!;
        float x = Content.X;
        if (is_dragged || x == rest || MathF.Abs(view.Velocity.X) > slow || Tweens.IsAnimating(Content.Owner)) return;
        // Beyond its ends the list springs back by itself.
        if (x > 0 || x < -End) return;
        float push = x - rest, at = CardAt(x);
        GlideTo(MathF.Abs(push) < least_push ? MathF.Round(at) : push < 0 ? MathF.Ceiling(at) : MathF.Floor(at));
    }

    private float CardAt(float x) => (peek - x) / pitch;

    private float PlaceOf(float card) => -Math.Clamp(card * pitch - peek, 0, End);

    private void GlideTo(float card)
    {
        Get<ScrollView>()!.Velocity = default;
        rest = PlaceOf(card);
        Content.Owner.SlideX(rest, glide_time).Real();
    }
}
