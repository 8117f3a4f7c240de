using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One number above a fighter.</summary>
public sealed class DamageView : Component
{
    private static readonly Rgba heal_color = new(0, 1, 0), element_color = Rgba.Bytes(208, 25, 70);
    private const int most_icons = 3;
    private const float pop = 1.6f, critical_pop = 1.25f, pop_time = 0.18f;

    public Label text;
    /// <summary>Its first three children show the traits behind the hit.</summary>
    public SceneObject trait_icon_container;
    public float ttl;
    public float distance;
    public Action? on_complete;

    public void SpawnAbove(DamageViewData damage_data, SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete)
    {
        Owner.SetParent(FloatingTexts.Container);
        Get<Rectangle>()!.Anchored = FloatingTexts.PlaceOf(originator) + offset;
        Get<Group>()!.Alpha = 1;
        text.Color = Rgba.White;
        Owner.Scale = Vector2.One;
        Init(damage_data, ttl, distance, on_complete);
        Owner.MoveY(distance, ttl).Relative().Additive();
        text.Owner.ScaleTo(1, pop_time).From(new Vector2(damage_data.is_critical ? critical_pop : pop)).Ease(EaseKind.OutBack);
        Get<Group>()!.Fade(0, ttl).Ease(EaseKind.Linear).OnComplete(() =>
        {
            Pool.Return(Owner);
            this.on_complete.Raise();
        });
    }

    public void Init(DamageViewData data, float ttl, float distance, Action? on_complete)
    {
        (this.ttl, this.distance, this.on_complete) = (ttl, distance, on_complete);
        text.Text = data.did_avoid ? "MISS" : data.is_dispell ? "DISPELL" : data.is_cure ? "CURE" : data.damage.ToString();
        if (data.is_critical) Owner.Scale = new(2);
        if (data.is_heal || data.is_dispell || data.is_cure) text.Color = heal_color;
        if (data.damage.element is DamageElement.FIRE or DamageElement.POISON or DamageElement.BLEED) text.Color = element_color;
        for (int i = 0; i < most_icons; i++)
        {
            var icon = trait_icon_container.Children[i];
            icon.Active = i < data.damage.traits.Count;
            if (icon.Active) icon.Get<SimpleTraitIcon>()!.Init(data.damage.traits[i]);
        }
    }
}
