using Engine;

namespace Vostle;

/// <summary>Five marks on the ground, tile by tile behind the leader.</summary>
public partial class WorldParty
{
    private const int num_cars = 5;
    /// <summary>Tiles that stay free behind a boss.</summary>
    private const int gap_behind_boss = 2;

    /// <summary>The marks, the front one first.</summary>
    public readonly List<GridTrainCar> grid_train_cars = [];

    public bool HasGridTrain() => grid_train_cars.Count > 0;

    public GridTrainCar? GetCarIdx(int car_idx) => car_idx >= 0 && car_idx < grid_train_cars.Count ? grid_train_cars[car_idx] : null;

    public int GetTileIdxOfCarIdx(int car_idx) => TileOf(grid_train_cars[Math.Min(last_car, car_idx)]);

    private int TileOf(Component x) => world.GetNearestTileIdx(x.Owner.Position);

    private void CreateGridTrain()
    {
        var leader = GetLeader();
        int start = leader != null ? TileOf(leader) : world.GetNearestTileIdx(location), direction = leader != null ? party_direction : 1;
        for (int i = 0; i < num_cars; i++)
        {
            var car = new GridTrainCar();
            Templates.Place(new SceneObject("car") { car }, world.Owner);
            car.Init(i, CentreOf(start - i * direction), direction);
            grid_train_cars.Add(car);
        }
    }

    private float CentreOf(int tile) => world.GetTileCenter(tile).X;

    public void SyncGridTrain(bool is_initial, WorldCharacter? override_leader)
    {
        if (is_dead) return;
        if (is_initial && !HasGridTrain()) CreateGridTrain();
        if ((override_leader ?? GetLeader()) is not { } leader || !HasGridTrain()) return;

        // While the leader walks, the train runs one tile ahead of it.
        int lead_tile = TileOf(leader) + (leader.IsMoving() && !is_initial ? party_direction : 0);
        var front = grid_train_cars[0];
        front.Init(0, CentreOf(lead_tile), party_direction);
        int gap = leader.IsEnemyBoss() ? gap_behind_boss : 0;
        for (int i = 1; i < num_cars; i++)
        {
            var car = grid_train_cars[i];
            int tile = TileOf(car), target = lead_tile - party_direction * (i + gap);
            if (is_initial) car.Init(i, CentreOf(target), car.direction);
            else if (car.direction == front.direction)
            {
                if (car.direction == (target >= tile ? 1 : -1)) car.Init(i, CentreOf(target), car.direction);
            }
            // The party has turned: each car turns when the leader passes it, or has done so before it turned back.
            else if ((lead_tile - tile) * party_direction >= 0) car.Init(i, CentreOf(target), front.direction);
        }
    }

    public void ClearGridTrain()
    {
        foreach (var car in grid_train_cars) Objects.Destroy(car.Owner);
        grid_train_cars.Clear();
    }

    /// <summary>The train goes on with its leader, but never into the front of the next party.</summary>
    private void OnLeaderHopListener(WorldCharacter leader)
    {
        if (!leader.Exists())
        {
            QVErrorReporter.SendReport("Leader is null in OnLeaderHopListener.", new Dictionary<string, string> { ["type"] = "exploratory" });
            return;
        }
        if (!HasGridTrain() || party_direction != leader.actual_direction) return;
        // The train waits for a leader that is behind its front mark.
        if ((TileOf(leader) - GetTileIdxOfCarIdx(0)) * party_direction < 0) return;
        int next = GetTileIdxOfCarIdx(0) + party_direction;
        foreach (var other in world.GetParties())
            if (other.HasGridTrain() && other.GetTileIdxOfCarIdx(0) == next) return;
        SyncGridTrain(false, null);
    }
}
