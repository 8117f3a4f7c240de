using Engine;

namespace Vostle;

/// <summary>Runs the buildings that do something by themselves.</summary>
public sealed partial class BuildingHost : Component, IFrame, IAppPause
{
    public readonly Dictionary<BuildingID, BuildingImpl> building_impls = [];
    public Action<BuildingID>? on_unlock_building;
    public TutorialDialogue dialogue;
    public World world;

    private VostleProfileModel? profile;
    private WorldChunkIndex? requirement;

    public void Init()
    {
        profile = VostleUtil.GetProfile();
        profile.on_level_building += Handle_On_Level_Building;
        foreach (var id in (BuildingID[])[BuildingID.APOTHECARY, BuildingID.SECRET_LAB, BuildingID.ALTAR, BuildingID.ALCHEMIST])
            if (profile.GetBuildingInstance(id) is { } building) AddImpl(building);
        Run(CheckForNBP());
    }

    /// <summary>The profile outlives the scene, so it must not keep this listener.</summary>
    protected override void Destroyed()
    {
        if (profile != null) profile.on_level_building -= Handle_On_Level_Building;
    }

    private void AddImpl(BuildingInstance building)
    {
        BuildingImpl? impl = building.id switch
        {
            BuildingID.APOTHECARY => new ApothecaryImpl(building),
            BuildingID.SECRET_LAB => new SecretLabImpl(),
            BuildingID.ALTAR => new AltarImpl(building),
            BuildingID.ALCHEMIST => new AlchemistImpl(building),
            _ => null,
        };
        if (impl != null) building_impls[building.id] = impl;
    }

    public void Frame(float dt)
    {
        foreach (var impl in building_impls.Values)
            try { impl.Step(dt); }
            // A fault in one building doesn't stop the others.
            catch (Exception e) { Log.Error(e); }
        StepNBP();
    }

    public void Paused(bool paused)
    {
        foreach (var impl in building_impls.Values)
            try { impl.Pause(paused); }
            catch (Exception e) { Log.Error(e); }
    }

    public bool IsAnyReady()
    {
        foreach (var impl in building_impls.Values)
            if (impl.IsReady()) return true;
        return false;
    }

    /// <summary>What the building does by itself, or none while it isn't built.</summary>
    public T? GetImpl<T>(BuildingID id) where T : BuildingImpl => (T?)building_impls.GetValueOrDefault(id);

    public bool HasUnlockedBuildings()
    {
        var data = VostleUtil.GetProfile().data;
        return data.num_wormholes_used > 0 || data.furthest_outpost_reached_idx >= GetSystemUnlockRequirement();
    }

    /// <summary>The map that has to be claimed before anything can be built: the second outpost.</summary>
    public WorldChunkIndex GetSystemUnlockRequirement() => requirement ??= FindRequirement();

    private WorldChunkIndex FindRequirement()
    {
        var maps = world.GetSegmentDefStore(WorldID.REGULAR)!;
        int first = maps.GetNextOutpostIdx(new(0, 0, WorldID.REGULAR));
        return new(0, maps.GetNextOutpostIdx(new(0, first + 1, WorldID.REGULAR)), WorldID.REGULAR);
    }

    public bool CanUpgradeAnyBuilding()
    {
        var profile = VostleUtil.GetProfile();
        foreach (var id in BuildingHelpers.building_ids)
            if (BuildingHelpers.CanAffordLevelUp(profile, id, profile.GetBuildingLevel(id))) return true;
        return false;
    }
}
