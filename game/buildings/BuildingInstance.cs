namespace Vostle;

/// <summary>Saved: a building that stands.</summary>
public sealed class BuildingInstance
{
    public const int max_level = 10;

    public int level;
    public BuildingID id;

    public string GetLocalizedDescription() => BuildingHelpers.GetLocalizedDescription(id, level);
}
