using Engine;

namespace Vostle;

/// <summary>The part that all icons of the column beside the world have: it lets them come and go.</summary>
public sealed class ConditionalIcon : Component
{
    private const float fade_time = 0.25f;

    public Label label;
    public Image icon;

    private Group View => Get<Group>()!;

    public void PrettyAppear() => View.Fade(View.Alpha, fade_time).From(0);

    public void PrettyDestroy() => View.Fade(0, fade_time).OnComplete(() => Destroy(Owner));
}
