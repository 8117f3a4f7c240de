namespace Vostle;

public partial class WorldParty
{
    /// <summary>The front first.</summary>
    public readonly List<GridTrainCar> grid_train_cars = [];

    public bool HasGridTrain() => grid_train_cars.Count > 0;

    public GridTrainCar? GetCarIdx(int car_idx) => grid_train_cars.ElementAtOrDefault(car_idx);

    public int GetTileIdxOfCarIdx(int car_idx) => world.GetNearestTileIdx(grid_train_cars[Math.Min(4, car_idx)].Owner.Position);

    public void SyncGridTrain(bool is_initial, WorldCharacter? override_leader) { }

    public void ClearGridTrain() { }
}
