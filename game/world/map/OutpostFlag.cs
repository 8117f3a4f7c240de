using Engine;

namespace Vostle;

/// <summary>Is raised when the party claims the outpost.</summary>
public sealed class OutpostFlag : Component, ITrigger
{
    public WorldChunkIndex? outpost_idx;
    public bool is_reached;

    public void Init(WorldChunkIndex outpost_idx, bool is_reached)
    {
        this.outpost_idx = outpost_idx;
        this.is_reached = is_reached;
        Sync();
    }

    public void Sync() { }

    public void Activate() { }

    public void Entered(Box other) { }

    public void Stays(Box other) { }
}
