using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A short text that rises from something in the world.</summary>
public sealed class DamageTextCharacter : Component
{
    public static readonly Rgba gold_color = Rgba.Bytes(245, 183, 67);

    private const float news_rise = 7;

    public float ttl;
    public float distance;
    public Action? on_complete;

    public static void Announce(Template announce_text_fab, SceneObject originator, Vector2 offset, float ttl, string news, Rgba color)
    {
        var text = Templates.Make(announce_text_fab);
        text.Get<DamageTextCharacter>()!.SpawnAbove(originator, offset, ttl, news_rise, null);
        var label = text.Get<Label>()!;
        (label.Text, label.Color) = (news, color);
    }

    public void SpawnAbove(SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete)
    {
        (this.ttl, this.distance, this.on_complete) = (ttl, distance, on_complete);
        Owner.SetParent(FloatingTexts.Container);
        Get<Rectangle>()!.Anchored = FloatingTexts.PlaceOf(originator) + offset;
        Owner.Scale = Vector2.One;
        var text = Get<Label>()!;
        text.Color = Rgba.White;
        text.Fade(0, ttl);
        Owner.MoveY(distance, ttl).Relative().Additive().OnComplete(() =>
        {
            Pool.Return(Owner);
            this.on_complete.Raise();
        });
    }
}
