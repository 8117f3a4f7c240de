using System.Numerics;
using Engine;

namespace Vostle;

// All these movements run by the real clock: dialogs move while the game is paused. Those that open a dialog end where it stood before.

/// <summary>The dialog slides up from below the screen.</summary>
public sealed class SlideIn(Dialog dialog) : DialogTransition(dialog)
{
    public override void Start(Action? on_complete) =>
        dialog.content.Owner.Slide(dialog.content.Anchored, 0.27f).From(BelowScreen()).Ease(EaseKind.OutBack).Real().OnComplete(() => on_complete.Raise());
}

/// <summary>The dialog slides down, out of the screen.</summary>
public sealed class SlideOut(Dialog dialog) : DialogTransition(dialog)
{
    public override void Start(Action? on_complete) =>
        dialog.content.Owner.Slide(BelowScreen(), 0.27f).Ease(EaseKind.InBack).Real().OnComplete(() => on_complete.Raise());
}

public sealed class ScaleVertically(Dialog dialog) : DialogTransition(dialog)
{
    public override void Start(Action? on_complete) =>
        dialog.content.Owner.ScaleYTo(dialog.content.Owner.ScaleY, 0.25f).From(0).Ease(EaseKind.OutBack, 0.75f).Real().OnComplete(() => on_complete.Raise());
}

/// <summary>The dialog tumbles in from below while it grows.</summary>
public sealed class SlideInFlipAndUpScale(Dialog dialog) : DialogTransition(dialog)
{
    public override void Start(Action? on_complete)
    {
        var panel = dialog.content.Owner;
        panel.Turn(panel.Rotation, 0.25f).From(-120).Ease(EaseKind.OutBack, 0.75f).Real();
        panel.ScaleTo(panel.Scale, 0.25f).From(Vector2.Zero).Real().OnComplete(() => on_complete.Raise());
        panel.Slide(dialog.content.Anchored, 0.25f).From(BelowScreen()).Ease(EaseKind.OutBack).Real();
    }
}
