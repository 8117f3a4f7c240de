using Engine;

namespace Vostle;

/// <summary>Stands on every icon of the column beside the world.</summary>
public sealed class ConditionalIcon : Component
{
    private const float fade_time = 0.25f;

    public Label label;
    public Image icon;

    private Group View => Get<Group>()!;

    public void PrettyAppear() => View.Fade(View.Alpha, fade_time).From(0);

    public void PrettyDestroy() => View.Fade(0, fade_time).OnComplete(() => Destroy(Owner));
}
