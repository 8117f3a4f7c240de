using Engine;

namespace Vostle;

/// <summary>A place in the game where something can be shown, and when it may be loaded.</summary>
public sealed class AdPlacement
{
    public string name = "";
    public AdPlacementType type;
    public Func<bool>? load_condition;
    public bool is_loading;
    public float last_load_time = -1;
}

public sealed class AdHandler : Component
{
    public readonly List<AdPlacement> placements = [];

    public void RegisterPlacement(string name, AdPlacementType type, Func<bool> load_condition) =>
        placements.Add(new() { name = name, type = type, load_condition = load_condition });
}
