using Engine;

namespace Vostle;

public sealed class TowerEntryScene : Component
{
    public WorkArea work_area;
    public FastTraveler fast_traveler;

    public void Init(WorkArea work_area, FastTraveler fast_traveler)
    {
        this.work_area = work_area;
        this.fast_traveler = fast_traveler;
    }
}
