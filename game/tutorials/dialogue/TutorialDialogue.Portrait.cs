using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The guide's portrait. It stands behind the upper edge of the newest bubble as long as the guide speaks.</summary>
public sealed partial class TutorialDialogue
{
    /// <summary>Frames without any bubble after which the portrait goes.</summary>
    private const int silent_frames = 4;
    /// <summary>How far the portrait stands behind the bubble, in layout units.</summary>
    private const int sunk = 13;
    private const float fade_time = 0.25f;

    public Sprite normal_character_spr;
    public Sprite happy_character_spr;
    public Sprite unmasked_character_spr;
    public SceneObject? portrait_holder;
    public Image? current_character_portrait;
    /// <summary>Frames since the last bubble went.</summary>
    public int portrait_destroy_accum;

    private void SyncPortrait(TutorialDialogueMessage bubble, SceneObject container)
    {
        if (bubble.character != DialogueCharacter.DARKNESS)
        {
            RemovePortrait();
            return;
        }
        bool is_initial = portrait_holder == null;
        if (is_initial) MakePortrait(container);
        Run(SyncPortraitLater(bubble, is_initial));
    }

    private void MakePortrait(SceneObject container)
    {
        portrait_destroy_accum = 0;
        current_character_portrait = new Image { Color = Rgba.White with { A = 0 } };
        portrait_holder = Templates.Place(new SceneObject("portrait_holder")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = Vector2.Zero, Fit = Fit.Both, InLayout = false },
            new Column(), new SceneObject("image") { new Rectangle(), current_character_portrait },
        }, container);
    }

    /// <summary>The bubble has its size by then.</summary>
    private IEnumerator<Wait> SyncPortraitLater(TutorialDialogueMessage bubble, bool is_initial)
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
        if (!bubble.Exists() || portrait_holder is not { } holder || current_character_portrait is not { } portrait) yield break;
        var place = new Vector2(0, bubble.Get<Rectangle>()!.Height - sunk);
        holder.SiblingIndex = 0;
        portrait.Sprite = bubble.expression switch
        {
            DialogueExpression.NORMAL => normal_character_spr,
            DialogueExpression.HAPPY => happy_character_spr,
            _ => unmasked_character_spr,
        };
        portrait.SetNativeSize();
        if (is_initial)
        {
            holder.Get<Rectangle>()!.Anchored = place;
            Ui.LayoutNow(holder.Get<Rectangle>()!);
            portrait.Fade(1, fade_time).Real();
            Bounce(portrait.Owner);
        }
        else
        {
            Tweens.Kill(holder);
            holder.Slide(place, 0).Speed(10).Real();
        }
    }

    private static void Bounce(SceneObject image)
    {
        image.SlideY(-5, 2).Relative().Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth).Real();
        image.SlideX(3, 3).Relative().Ease(EaseKind.InOutQuad).Loops(Tweens.Endless, LoopMode.BackAndForth).Real();
    }

    /// <summary>Between two bubbles of one talk the portrait stays.</summary>
    private void ForgetPortraitWhenSilent()
    {
        if (portrait_holder == null || active_messages.Count > 0) return;
        if (++portrait_destroy_accum >= silent_frames) RemovePortrait();
    }

    private void RemovePortrait()
    {
        if (portrait_holder is not { } holder) return;
        current_character_portrait!.Fade(0, fade_time).Real().OnComplete(() => Destroy(holder));
        (portrait_holder, current_character_portrait) = (null, null);
    }
}
