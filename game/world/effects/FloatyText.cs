using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A short notice that pops up and fades.</summary>
public sealed class FloatyText : Component, IFrame
{
    /// <summary>Seconds: the notice's jump, its fading in, and the rest before it fades out.</summary>
    private const float pop_time = 0.25f, appear_time = 0.2f, rest = 0.35f;
    /// <summary>Interface units between the notice and the screen's edge.</summary>
    private const float margin = 2;

    private float age;

    public Label text;
    /// <summary>Seconds of the fading out.</summary>
    public float ttl = 2.5f;
    /// <summary>The thing that the notice is about. When that goes, the notice goes too.</summary>
    public Component? subject;

    public void Init(string str)
    {
        text.Text = str;
        Run(Animate());
    }

    /// <summary>
    /// Moves the notice to a place, counted from the middle of the screen, but never beyond its edge. Older ones that it would cut in two go.
    /// </summary>
    public void Place(Vector2 at)
    {
        var (place, screen) = (Get<Rectangle>()!, Owner.Parent!.Get<Rectangle>()!);
        Ui.LayoutNow(place);
        var room = (screen.Size - place.Size) / 2 - new Vector2(margin);
        place.Anchored = Vector2.Clamp(at, -room, room);
        foreach (var other in Owner.Parent.GetAllInChildren<FloatyText>())
            if (other != this && other.Touches(place)) Destroy(other.Owner);
    }

    private bool Touches(Rectangle other)
    {
        var own = Get<Rectangle>()!;
        Vector2 away = Vector2.Abs(own.Anchored - other.Anchored), reach = (own.Size + other.Size) / 2;
        return away.X < reach.X && away.Y < reach.Y;
    }

    public void Frame(float dt)
    {
        age += dt;
        if (subject != null && !(subject.Exists() && subject.Owner.IsLive)) Destroy(Owner);
    }

    /// <summary>Shows the notice at once, but lets it go only while game time runs: a dialog that holds the game may cover it.</summary>
    private IEnumerator<Wait> Animate()
    {
        Owner.ScaleTo(Owner.Scale, pop_time).From(1.5f * Vector2.One).Ease(EaseKind.OutBack).Real();
        var view = Get<Group>()!;
        view.Fade(1, appear_time).From(0).Real();
        yield return Wait.Until(() => age >= rest);
        // Slowly at first, so that there is time to read it.
        view.Fade(0, ttl).Ease(EaseKind.InQuad).Real();
        yield return Wait.Until(() => age >= rest + ttl);
        Destroy(Owner);
    }
}
