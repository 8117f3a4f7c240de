using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Lets bubbles rise: some are there when the map appears, others follow from the ground.</summary>
public sealed class BubbleEmitter : Component, IFrame
{
    private const int most_at_entry = 5;
    /// <summary>The height at which bubbles begin, in local units.</summary>
    private const int ground = -1;

    public Template bubble_fab;
    /// <summary>Seconds until the next bubble.</summary>
    public float ttl;
    public float time_between_bubbles = 0.75f;
    public float chunk_width;

    protected override void Started()
    {
        chunk_width = Get<WorldChunkReference>()!.chunk.GetLocalWidth();
        BurstEntrySpawn(EngineRandom.Range(1, most_at_entry + 1));
    }

    public void BurstEntrySpawn(int num_bubbles)
    {
        var view = new Vector2(Screen.Width, Screen.Height) / EngineUtil.pixels_per_unit / EngineUtil.GetRootScale();
        for (int i = 0; i < num_bubbles; i++) SpawnBubble(new(EngineRandom.Range(0, view.X), EngineRandom.Range(ground, view.Y / 2)));
    }

    public void Frame(float dt)
    {
        ttl -= dt;
        if (ttl > 0) return;
        SpawnBottomBubble();
        ttl = EngineRandom.Range(0.4f, time_between_bubbles);
    }

    public void SpawnBottomBubble() => SpawnBubble(new(EngineRandom.Range(0, chunk_width), ground));

    private void SpawnBubble(Vector2 spawn_loc) => Templates.Make(bubble_fab, Owner).Position = spawn_loc;
}
