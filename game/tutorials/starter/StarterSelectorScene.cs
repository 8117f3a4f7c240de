using Engine;

namespace Vostle;

public sealed class StarterSelectorScene : Component
{
    public void Init() { }
}
