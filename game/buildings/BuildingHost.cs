using Engine;

namespace Vostle;

/// <summary>Runs the buildings that do something by themselves.</summary>
public sealed class BuildingHost : Component, IFrame, IAppPause
{
    public readonly Dictionary<BuildingID, BuildingImpl> building_impls = [];
    public Action<BuildingID>? on_unlock_building;
    private WorldChunkIndex? requirement;

    public void Init() { }

    public void Frame(float dt)
    {
        foreach (var impl in building_impls.Values) impl.Step(dt);
    }

    public void Paused(bool paused)
    {
        foreach (var impl in building_impls.Values) impl.Pause(paused);
    }

    public bool IsAnyReady()
    {
        foreach (var impl in building_impls.Values)
            if (impl.IsReady()) return true;
        return false;
    }

    /// <summary>None while it isn't built.</summary>
    public T? GetImpl<T>(BuildingID id) where T : BuildingImpl => (T?)building_impls.GetValueOrDefault(id);

    public bool HasUnlockedBuildings() => false;

    /// <summary>The second outpost.</summary>
    public WorldChunkIndex GetSystemUnlockRequirement() => requirement ??= FindRequirement();

    private static WorldChunkIndex FindRequirement()
    {
        var maps = VostleUtil.GetWorld()!.GetSegmentDefStore(WorldID.REGULAR)!;
        int first = maps.GetNextOutpostIdx(new(0, 0, WorldID.REGULAR));
        return new(0, maps.GetNextOutpostIdx(new(0, first + 1, WorldID.REGULAR)), WorldID.REGULAR);
    }

    public bool CanUpgradeAnyBuilding() => false;

    /// <summary>Starts the countdown of the starter pack, the "new player's bundle".</summary>
    public void StartNBP() { }

    public bool HasStartedNBP() => false;
}
