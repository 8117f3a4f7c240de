namespace Vostle;

[Content]
public static class WorldServices
{
    public static void Register()
    {
        PlayServices.Add<WorldGenerator>(PlayOrder.WORLD);
        PlayServices.Add<SpawnBoxSyncer>(PlayOrder.WORLD);
        PlayServices.Add<PeelablePayoutHost>(PlayOrder.WORLD);
        PlayServices.Add<TowerLord>(PlayOrder.WORLD);
        PlayServices.Share<World>();
        PlayServices.Share<VostleCamera>();
        PlayServices.Share<MovementControls>();
        PlayServices.Share<FloatyTextSpawner>();
        PlayServices.Share<MapView>();
        PlayServices.Share<TowerMapView>();
        PlayServices.Share<FastTravelUI>();
        PlayServices.Share<TapBattery>();
        PlayServices.Share<TravelModifierControls>();
        PlayServices.Share<SystemMessages>();
        PlayServices.Share<Moments>();
        PlayServices.Share<TransitionOverlay>();
        PlayServices.Share<DropMessages>();
        PlayServices.Share<GlobalStatusEffectsView>();
    }
}

public static partial class VostleUtil
{
    public static World? GetWorld() => Find<World>();
    public static SpawnBoxSyncer? GetSpawnBoxSyncer() => Find<SpawnBoxSyncer>();
}
