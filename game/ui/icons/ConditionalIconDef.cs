using Engine;

namespace Vostle;

/// <summary>An icon that the column beside the world may show, and when.</summary>
public sealed record ConditionalIconDef
{
    public required string name { get; init; }
    public required Template view_template { get; init; }
    public required Func<bool> condition { get; init; }
    /// <summary>Once true, the icon never comes back in this scene.</summary>
    public Func<bool>? is_expired { get; init; }
    /// <summary>Runs once on a new view.</summary>
    public Action<SceneObject>? init { get; init; }
    public int priority { get; init; }
}
