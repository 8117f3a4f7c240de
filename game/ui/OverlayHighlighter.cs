using Engine;

namespace Vostle;

/// <summary>Dims the screen around one thing.</summary>
public sealed class OverlayHighlighter : Component
{
    public void Init(Rectangle subject, float target_alpha, Action? on_click) { }

    public void PrettyDestroy() => Destroy(Owner);
}
