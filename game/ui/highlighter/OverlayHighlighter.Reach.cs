using Engine;

namespace Vostle;

/// <summary>Where a tap on the dark does nothing, the subject is the only way out. So somebody must notice when it can't be pressed.</summary>
public sealed partial class OverlayHighlighter
{
    /// <summary>Seconds between two looks, which search the whole screen. An absence, however long, counts as one.</summary>
    private const float between_looks = 0.25f;

    private double next_look;

    /// <summary>Seconds for which the subject can't have been pressed. Whoever merely doesn't press it is left in peace.</summary>
    public float shut_for;

    /// <summary>The card of a new monster, for which it isn't shown, goes by itself.</summary>
    private void CountShutTime(bool is_shown)
    {
        if (on_click != null || Clock.RealNow < next_look) return;
        next_look = Clock.RealNow + between_looks;
        shut_for = is_shown && IsShut() ? shut_for + between_looks : 0;
    }

    /// <summary>Whether the subject is away or covered. A cover with buttons of its own, as a question, is only in front.</summary>
    private bool IsShut()
    {
        if (Wipe.IsAny) return false;
        if (!subject.Exists() || !subject.IsLive || subject.Get<Control>() is { IsInteractable: false }) return true;
        return !IsOpen(subject)
            && !Objects.FindAll<Control>().Exists(static one => one.IsInteractable && one.Owner.Parent?.Get<OverlayHighlighter>() == null && IsOpen(one));
    }

    /// <summary>Whether a touch reaches the component. What is no button itself may let it through to the world.</summary>
    private static bool IsOpen(Component x)
    {
        if (Ui.ViewOf(x.Owner) == null || Ui.Hits(Ui.Centre(x.Owner)) is not [var top, ..]) return false;
        for (var at = top; at != null; at = at.Parent)
            if (at == x.Owner) return true;
        return x.Get<Control>() == null && top.GetInParents<Canvas>() == null;
    }
}
