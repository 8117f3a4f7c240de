using Engine;

namespace Vostle;

/// <summary>Says that a list goes on.</summary>
public sealed class ScrollArrow : Component
{
    public void Init(Rectangle scrollable_container) { }
}
