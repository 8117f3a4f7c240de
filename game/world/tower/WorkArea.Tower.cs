namespace Vostle;

public partial class WorkArea
{
    public void GoToTowerEntryScene(FastTraveler fast_traveler) =>
        Go<TowerEntryScene>("tower_entry", screen => screen.Init(fast_traveler));
}
