/*
 * Slides two shades between their rest outside the screen, at offset 0, and its middle. Created
 * finds the shades by name and must have run before the other methods, which move them either over
 * time or at once.
 */
using Engine;

namespace Vostle;

/// <summary>Two shades that meet in the middle of the screen.</summary>
public sealed class VerticalShutterTransition : Component
{
    /// <summary>Seconds.</summary>
    private const float close_time = 0.5f;

    public Rectangle top_shade_trans;
    public Rectangle bottom_shade_trans;

    /// <summary>
    /// In canvas units: 1080 pixels at a root scale of 2 give 270.
    /// </summary>
    private static float HalfScreen => Screen.Height * 0.5f / EngineUtil.GetRootScale();

    protected override void Created()
    {
        Owner.SetParent(EngineUtil.GetRootCanvas()!.Owner);
        top_shade_trans = Owner.Child("top_shade")!.Get<Rectangle>()!;
        bottom_shade_trans = Owner.Child("bottom_shade")!.Get<Rectangle>()!;
    }

    public IEnumerator<Wait> Close()
    {
        // Starts beside the top shade and takes the same time, so one wait is enough for both.
        bottom_shade_trans.Owner.SlideY(HalfScreen, close_time).Real();
        yield return Wait.For(top_shade_trans.Owner.SlideY(-HalfScreen, close_time).Real());
    }

    public void CloseInstant() => (top_shade_trans.Y, bottom_shade_trans.Y) = (-HalfScreen, HalfScreen);

    public IEnumerator<Wait> Open(Action? on_complete, float duration)
    {
        bottom_shade_trans.Owner.SlideY(0, duration).Ease(EaseKind.InBack).Real();
        yield return Wait.For(top_shade_trans.Owner.SlideY(0, duration).Ease(EaseKind.InBack).Real());
        on_complete.Raise();
    }

    public void OpenInstant() => top_shade_trans.Anchored = bottom_shade_trans.Anchored = default;
}
