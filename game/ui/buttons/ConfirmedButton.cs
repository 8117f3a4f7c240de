using Engine;

namespace Vostle;

/// <summary>The first press only asks; a second one within a short time counts.</summary>
public sealed class ConfirmedButton : QVButton
{
    public float confirm_duration;
    public SceneObject content_container;
    public SceneObject confirm_indicator;
}
