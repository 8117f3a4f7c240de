using Engine;

namespace Vostle;

/// <summary>Opens the player's guide.</summary>
public sealed class PlayersGuideSpawner : Component
{
    public Template overlay_fab;

    public PlayersGuideOverlay Spawn(SceneObject parent) => Pool.Take<PlayersGuideOverlay>(overlay_fab, parent);
}

/// <summary>Has a copy of the player's guide ready before anybody asks for it.</summary>
public sealed class PlayersGuidePreloader : Component
{
    public PlayersGuideSpawner spawner;

    protected override void Started() => Run(Preload());

    private IEnumerator<Wait> Preload()
    {
        yield return Wait.Frame;
        Pool.Preload(spawner.overlay_fab, 1);
    }
}
