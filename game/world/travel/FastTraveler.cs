using Engine;

namespace Vostle;

/// <summary>Takes the party to far places, for a fare.</summary>
public sealed class FastTraveler(PlayScene play_scene)
{
    public Action<string>? on_travel;
    public readonly PlayScene play_scene = play_scene;

    public int furthest_map_price => 10;
    public long furthest_outpost_price => 0;

    public long GetOutpostPrice(WorldChunkIndex dest_outpost_idx) => 0;

    /// <summary>Only from home.</summary>
    public bool CanTravel() => false;

    public bool CanAffordFurthestMap() => false;
    public bool CanAffordFurthestOutpost() => false;
    public bool CanAffordTower() => false;
    public bool CanAffordAether() => false;

    public static TowerEntryPrice GetTowerEntryPrice() => new();
    public static AetherPrice GetAetherEntryPrice() => new();

    // Each calls back once, before it returns: whether the party is under way.

    public void GoToFurthestMap(Action<bool> on_complete) => on_complete(false);
    public void GoToFurthestOutpost(Action<bool> on_complete) => on_complete(false);
    public void GoToFirstMap(Action<bool> on_complete) => on_complete(false);
    public void GoToTower(Action<bool> on_complete) => on_complete(false);
    public void GoToAether(Action<bool> on_complete) => on_complete(false);

    public void GoToHome() { }
}
