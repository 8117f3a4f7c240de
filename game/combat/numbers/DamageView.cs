using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One number above a fighter, on a line of its own.</summary>
public sealed partial class DamageView : Component
{
    private static readonly Rgba heal_color = new(0, 1, 0), element_color = Rgba.Bytes(208, 25, 70);
    private const int most_icons = 3;
    /// <summary>Scales with which a number appears before it shrinks to its size.</summary>
    private const float pop = 1.15f, critical_pop = 1.25f, last_pop = 1.6f;
    /// <summary>In seconds.</summary>
    private const float pop_time = 0.18f;
    /// <summary>Canvas units through which newer numbers push one up until it has faded.</summary>
    private const float band = 45;
    /// <summary>Canvas units below the buttons in which old numbers fade, so that none slides behind them.</summary>
    private const float last_bit = 12;
    /// <summary>In canvas units.</summary>
    private const float text_height = 10, icon_height = 14, critical_shift = 6;
    private const float small_alpha = 0.8f, hardly_seen = 0.2f;

    public Label text;
    /// <summary>Its first three children show the traits behind the hit.</summary>
    public SceneObject trait_icon_container;
    /// <summary>Carries text and icons.</summary>
    public Rectangle stand;
    /// <summary>How pale the stand is, apart from the fading of the whole.</summary>
    public Group paleness;
    public float ttl;
    public float distance;
    public Action? on_complete;
    private Action? end;
    private float begin;

    /// <summary>How much the number decides in the fight.</summary>
    public float weight;
    public bool is_word;
    /// <summary>Whether its fighter has fallen.</summary>
    public bool is_last;

    public void SpawnAbove(DamageViewData damage_data, SceneObject originator, Vector2 offset, float ttl, float distance, Action? on_complete)
    {
        Owner.SetParent(FloatingTexts.Container);
        Get<Rectangle>()!.Anchored = FloatingTexts.PlaceOf(originator) + offset;
        text.Color = Rgba.White;
        text.Owner.Scale = Vector2.One;
        paleness.Alpha = text.Get<Group>()!.Alpha = trait_icon_container.Get<Group>()!.Alpha = 1;
        Init(damage_data, ttl, distance, on_complete);
        Arrange(damage_data.IsCriticalHit, offset.X > 0 ? 1 : -1);
        KeepBelowButtons();
        begin = Height;
        Owner.MoveY(distance, ttl).Relative().Additive();
        float first = damage_data.IsCriticalHit ? critical_pop : is_last && weight > 0 ? last_pop : pop;
        text.Owner.ScaleTo(1, pop_time).From(new Vector2(first)).Ease(EaseKind.OutBack);
        Get<Group>()!.Fade(0, ttl).Ease(EaseKind.InQuad).OnComplete(end ??= End);
    }

    private void End()
    {
        Pool.Return(Owner);
        on_complete.Raise();
    }

    public void Init(DamageViewData data, float ttl, float distance, Action? on_complete)
    {
        (this.ttl, this.distance, this.on_complete) = (ttl, distance, on_complete);
        is_word = data.IsWord;
        weight = data.did_avoid ? 0 : data.damage.GetTotal();
        text.Text = data.did_avoid ? "MISS" : data.is_dispell ? "DISPELL" : data.is_cure ? "CURE" : data.damage.ToString();
        if (data.IsCriticalHit) Owner.Scale = new(2);
        if (data.is_heal || is_word) text.Color = heal_color;
        if (data.damage.element is DamageElement.FIRE or DamageElement.POISON or DamageElement.BLEED) text.Color = element_color;
        for (int i = 0; i < most_icons; i++)
        {
            var icon = trait_icon_container.Children[i];
            icon.Active = i < data.damage.traits.Count;
            if (icon.Active) icon.Get<SimpleTraitIcon>()!.Init(data.damage.traits[i]);
        }
    }

    /// <summary>The icons stand on the far side of the text, where no enemy's numbers are.</summary>
    private void Arrange(bool is_critical, int side)
    {
        stand.Anchored = new(is_critical ? side * critical_shift / Owner.ScaleX : 0, 0);
        trait_icon_container.Scale = Vector2.One / Owner.Scale;
        float x = text.PreferredSize.X * Owner.ScaleX / 2 + icon_height / 2 + 1;
        for (int i = 0; i < trait_icon_container.Children.Count; i++)
        {
            trait_icon_container.Children[i].Get<Rectangle>()!.X = MathF.Round(side * x);
            x += icon_height - 1;
        }
    }

    /// <summary>Makes the number the paler, the further up it is.</summary>
    public void Pale() => paleness.Alpha = Math.Clamp(MathF.Min(1.1f - (Height - begin) / band, Room / last_bit), 0, paleness.Alpha);

    public bool IsSeen => paleness.Alpha * Get<Group>()!.Alpha > hardly_seen;

    /// <summary>Hides the number for the sake of others.</summary>
    public void GiveWay() => paleness.Alpha = 0;

    /// <summary>Makes a small number in a crowd pale, and hides the signs of its traits.</summary>
    public void Hush() => (text.Get<Group>()!.Alpha, trait_icon_container.Get<Group>()!.Alpha) = (small_alpha, 0);
}
