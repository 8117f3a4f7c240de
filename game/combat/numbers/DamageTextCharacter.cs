/*
 * Shows short texts, such as news, that rise from a world object, fade and go back to the pool.
 * Announce makes one from a template, lets SpawnAbove place it and start its tweens, then sets the
 * words and calls FindRoom to move it clear of the edges and of other such texts. That order
 * matters, since SpawnAbove turns the label white and sets the parent that FindRoom measures.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A short text that rises from something in the world.</summary>
public sealed class DamageTextCharacter : Component
{
    public static readonly Rgba gold_color = Rgba.Bytes(245, 183, 67);

    /// <summary>In canvas units.</summary>
    private const float news_rise = 7, margin = 3;

    /// <summary>In seconds.</summary>
    public float ttl;
    public float distance;
    public Action? on_complete;

    /// <summary>Lets a text rise from something, off the screen's edges and off other such texts.</summary>
    public static void Announce(Template announce_text_fab, SceneObject originator, Vector2 offset, float ttl, string news, Rgba color)
    {
        var text = Templates.Make<DamageTextCharacter>(announce_text_fab);
        text.SpawnAbove(originator, offset, ttl, news_rise, null);
        var label = text.Get<Label>()!;
        (label.Text, label.Color) = (news, color);
        // The words must be set by now, because their preferred width decides how far the text has
        // to move.
        text.FindRoom(label.PreferredSize);
    }

    public void SpawnAbove(SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete)
    {
        (this.ttl, this.distance, this.on_complete) = (ttl, distance, on_complete);
        Owner.SetParent(FloatingTexts.Container);
        Get<Rectangle>()!.Anchored = FloatingTexts.PlaceOf(originator) + offset;
        Owner.Scale = Vector2.One;
        var text = Get<Label>()!;
        text.Color = Rgba.White;
        // The text fades slowly at first, so that there is time to read it.
        text.Fade(0, ttl).Ease(EaseKind.InQuad);
        // The rise is relative because FindRoom may still change the height after the tween has
        // begun.
        Owner.MoveY(distance, ttl).Relative().Additive().OnComplete(() =>
        {
            Pool.Return(Owner);
            this.on_complete.Raise();
        });
    }

    private void FindRoom(Vector2 size)
    {
        var place = Get<Rectangle>()!;
        // Places count from the container's middle: with a width of 200 and a text of 40, the
        // centre may lie up to 77 to either side. A text too wide for the container gets 0 and is
        // centred.
        float room = MathF.Max(0, (Owner.Parent!.Get<Rectangle>()!.Width - size.X) / 2 - margin);
        place.X = Math.Clamp(place.X, -room, room);
        while (FindCovered(place, size) is { } other) place.Y = other.Y + other.Height;
    }

    /// <summary>
    /// Finds one text that this one would cover, or null. Texts that just touch don't count, so
    /// FindRoom's loop moves on once it has put this one on top of the other.
    /// </summary>
    private Rectangle? FindCovered(Rectangle place, Vector2 size)
    {
        foreach (var text in FloatingTexts.Container.Children)
        {
            // The container also holds the fight's numbers, which are passed over here.
            if (text == Owner || text.Get<DamageTextCharacter>() == null) continue;
            var (other, width) = (text.Get<Rectangle>()!, text.Get<Label>()!.PreferredSize.X);
            bool is_beside = MathF.Abs(other.X - place.X) >= (width + size.X) / 2 + margin;
            if (!is_beside && place.Y < other.Y + other.Height && other.Y < place.Y + place.Height) return other;
        }
        return null;
    }
}
