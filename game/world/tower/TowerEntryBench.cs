using Engine;

namespace Vostle;

/// <summary>Five guards, two rewards, and a key in hand.</summary>
public sealed class TowerEntryBench : SceneTest
{
    public override void Open()
    {
        TravelBench.MakeVeteran();
        var profile = VostleUtil.GetProfile();
        profile.NoteMapReached(new(1, 3, WorldID.REGULAR));
        profile.data.furthest_tower_map_reached_idx = new(1, 18, WorldID.TOWER);
        profile.ReplenishTowerKeys();
        OpenFloor();
        Until("the floor is shown", static () => Objects.Find<TowerEntryScene>() != null);
    }

    internal static void OpenFloor() =>
        BenchPage.OpenGame(static () => Objects.Find<WorkArea>()!.GoToTowerEntryScene(Objects.Find<FastTravelUI>()!.GetFastTraveler()));
}

/// <summary>No key left: it costs gems, and a shop would have an offer.</summary>
public sealed class TowerWithoutKeyBench : SceneTest
{
    public override void Open()
    {
        TravelBench.MakeVeteran();
        var data = VostleUtil.GetProfile().data;
        (data.furthest_tower_map_reached_idx, data.last_tower_reset_time, data.num_paid_tower_attempts_today) =
            (new(0, 3, WorldID.TOWER), QVTime.instance.NowSecs, 2);
        TowerEntryBench.OpenFloor();
        Until("the floor is shown", static () => Objects.Find<TowerEntryScene>() != null);
    }
}
