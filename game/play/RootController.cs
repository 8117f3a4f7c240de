using Engine;

namespace Vostle;

/// <summary>Tells who isn't on the scene that the game was minimised or restored.</summary>
public sealed class RootController : Component, IAppPause
{
    public Action<bool>? on_pause;

    public void Paused(bool is_paused) => on_pause.Raise(is_paused);
}
