using Engine;

namespace Vostle;

/// <summary>The part that all icons of the column beside the world have: it lets them come and go.</summary>
public sealed class ConditionalIcon : Component
{
    private const float fade_time = 0.25f;

    public Label label;
    public Image icon;

    private Group View => Get<Group>()!;

    /// <summary>While the game stands still it can't be seen yet, so it can't be pressed either.</summary>
    public void PrettyAppear()
    {
        // It may just be coming already, and would never get brighter than it is now.
        Tweens.Kill(View, complete: true);
        View.TakesTouches = false;
        View.Fade(View.Alpha, fade_time).From(0).OnEnd(() => View.TakesTouches = true);
    }

    /// <summary>It goes also while the game stands still, and can't be pressed any more.</summary>
    public void PrettyDestroy()
    {
        Tweens.Kill(View);
        View.TakesTouches = false;
        View.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
    }
}
