using Engine;

namespace Vostle;

/// <summary>One picture of a story. It drifts gently, and a tap leads on.</summary>
public sealed class CutsceneFrame : Component
{
    /// <summary>Part of the frame's width by which the picture drifts.</summary>
    private const float drift = 0.02f;
    /// <summary>Seconds: of the ways across and up, and how far ahead the way up may begin.</summary>
    private const float across_time = 8, up_time = 5, most_ahead = 7;
    /// <summary>Seconds before the hint that a tap leads on.</summary>
    private const float hint_after = 5;
    /// <summary>Width of a picture by its height.</summary>
    private const float portrait = 0.5625f;

    public Image image;
    public Image background;
    public QVButton button;
    public Group canvas_group;
    /// <summary>The hint that a tap leads on.</summary>
    public SceneObject continue_pointer;
    public bool has_been_clicked;

    private static bool IsPortrait => LayoutSelector.PickLayout() == LayoutID.PORTRAIT;

    public void Init(Action on_click)
    {
        button.OnClick += () =>
        {
            if (has_been_clicked) return;
            has_been_clicked = true;
            on_click();
        };
        if (IsPortrait) return;
        float height = Get<Rectangle>()!.Height;
        image.Get<Rectangle>()!.Size = new(height * portrait, height);
    }

    protected override void Started()
    {
        float amplitude = drift * Get<Rectangle>()!.Width * (EngineRandom.Value > 0.5f ? 1 : -1);
        if (IsPortrait)
        {
            var (across, up) = (Sway(image.Owner.SlideX(amplitude, across_time).Relative()), Sway(image.Owner.SlideY(amplitude, up_time)));
            if (Owner.SiblingIndex > 0)
            {
                across.Seek(EngineRandom.Value * across_time);
                up.Seek(EngineRandom.Value * most_ahead);
            }
        }
        else
        {
            Sway(background.Owner.SlideX(amplitude, across_time).Relative());
            Sway(background.Owner.SlideY(amplitude, up_time).Relative());
        }
        Tweens.Later(hint_after, () => continue_pointer.Active = true).Bind(Owner);
    }

    private static Tween Sway(Tween tween) => tween.Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth);
}
