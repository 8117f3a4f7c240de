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
    /// <summary>Layout units a second.</summary>
    private const float speed = 10;
    /// <summary>Between the edges of two lines of one talk, in layout units. Whoever speaks further away comes anew there.</summary>
    private const float longest_way = 35;

    public Sprite normal_character_spr;
    public Sprite happy_character_spr;
    public Sprite unmasked_character_spr;
    public SceneObject? portrait_holder;
    public Image? current_character_portrait;
    /// <summary>Frames since the last bubble went.</summary>
    public int portrait_destroy_accum;
    /// <summary>The edge behind which the portrait stands, or to which it is on its way.</summary>
    private float portrait_edge;

    /// <summary>In a talk the portrait goes from line to line.</summary>
    private void SyncPortrait(TutorialDialogueMessage bubble)
    {
        bool is_alone = bubble.Height == upper_edge - lower_edge;
        if (bubble.character != DialogueCharacter.DARKNESS || is_alone && MathF.Abs(upper_edge - portrait_edge) > longest_way) RemovePortrait();
        if (bubble.character != DialogueCharacter.DARKNESS) return;
        bool is_initial = portrait_holder == null;
        if (is_initial) MakePortrait(bubble.Owner.Parent!);
        else if (is_alone)
        {
            Tweens.Kill(portrait_holder!);
            portrait_holder!.SlideY(upper_edge - sunk, 0).Speed(speed).Real();
        }
        if (is_initial || is_alone) portrait_edge = upper_edge;
        Run(ShowFace(bubble));
    }

    private void MakePortrait(SceneObject container)
    {
        portrait_destroy_accum = 0;
        current_character_portrait = new Image { Color = Rgba.White with { A = 0 } };
        portrait_holder = Templates.Place(new SceneObject("portrait_holder")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = Vector2.Zero, Fit = Fit.Both },
            new Column(), new SceneObject("image") { new Rectangle(), current_character_portrait },
        }, container);
        portrait_holder.SiblingIndex = 0;
    }

    private IEnumerator<Wait> ShowFace(TutorialDialogueMessage bubble)
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
        if (!bubble.Exists() || portrait_holder is not { } holder || current_character_portrait is not { } portrait) yield break;
        bool is_shown = portrait.Sprite != null;
        portrait.Sprite = bubble.expression switch
        {
            DialogueExpression.NORMAL => normal_character_spr,
            DialogueExpression.HAPPY => happy_character_spr,
            _ => unmasked_character_spr,
        };
        portrait.SetNativeSize();
        if (is_shown) yield break;
        var place = holder.Get<Rectangle>()!;
        place.Y = portrait_edge - sunk;
        if (lower_edge > 0) RiseWith(bubble, place);
        Ui.LayoutNow(place);
        portrait.Fade(1, fade_time).Real();
        Bounce(portrait.Owner);
    }

    /// <summary>On a long way up, the portrait would hover alone until the bubble arrives.</summary>
    private static void RiseWith(TutorialDialogueMessage bubble, Rectangle portrait)
    {
        float goal = portrait.Y;
        portrait.Y = MathF.Min(goal, bubble.Get<Rectangle>()!.Y + bubble.Height / 2 - sunk);
        TutorialDialogueMessage.Glide(portrait.Owner, goal);
    }

    /// <summary>The portrait moves with the bubbles behind which it stands.</summary>
    private void KeepPortraitAtEdge()
    {
        if (portrait_holder is not { } holder || portrait_edge == upper_edge) return;
        portrait_edge = upper_edge;
        TutorialDialogueMessage.Glide(holder, upper_edge - sunk);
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
