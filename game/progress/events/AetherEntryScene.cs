using Engine;

namespace Vostle;

public sealed class AetherEntryScene : Component
{
    public void Init(WorkArea work_area, FastTraveler fast_traveler) { }
}
