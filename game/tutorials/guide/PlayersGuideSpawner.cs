using Engine;

namespace Vostle;

/// <summary>Opens the players' guide.</summary>
public sealed class PlayersGuideSpawner : Component
{
    public Template overlay_fab;

    public PlayersGuideOverlay Spawn(SceneObject parent) => Pool.Take<PlayersGuideOverlay>(overlay_fab, parent);
}
