using Engine;

namespace Vostle;

/// <summary>The screen before a floor of the tower with five guards, two rewards and a key.</summary>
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

/// <summary>The same screen without a key: the entry costs gems, and the shop's offer stands beside it.</summary>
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
