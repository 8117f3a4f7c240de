using Engine;

namespace Vostle;

/// <summary>
/// Watches something that must be pressed before anything else can be, and notices when that has been impossible for so many seconds. Whoever merely
/// doesn't press it is left in peace.
/// </summary>
public sealed class DeadEnd(Component wanted, float patience)
{
    /// <summary>In seconds. An absence is one long frame.</summary>
    private const float longest_frame = 0.1f;

    private float shut_for;

    /// <summary>To be asked once a frame.</summary>
    public bool IsReached()
    {
        shut_for = IsShut() ? shut_for + Math.Min(Clock.RealDt, longest_frame) : 0;
        return shut_for > patience;
    }

    /// <summary>Whether it is away, or covered. A cover with buttons of its own, as the card of a new monster, is only in front.</summary>
    private bool IsShut()
    {
        if (Wipe.IsAny) return false;
        if (!wanted.Exists() || !wanted.IsLive || wanted.Get<Control>() is { IsInteractable: false }) return true;
        return !IsOpen(wanted) && !Objects.FindAll<Control>().Exists(static one =>
            one.IsInteractable && one.Owner.Parent?.Get<OverlayHighlighter>() == null && IsOpen(one));
    }

    /// <summary>Whether a touch reaches it, or the world behind it.</summary>
    private static bool IsOpen(Component x)
    {
        if (Ui.ViewOf(x.Owner) == null || Ui.Hits(Ui.Centre(x.Owner)) is not [var top, ..]) return false;
        for (var at = top; at != null; at = at.Parent)
            if (at == x.Owner) return true;
        return top.GetInParents<Canvas>() == null;
    }
}
