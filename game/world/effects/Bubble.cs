using Engine;

namespace Vostle;

/// <summary>A bubble that rises under water. Half of them sway.</summary>
public sealed class Bubble : Component, IPhysics, IFrame
{
    private readonly float ascent_speed = EngineRandom.Range(0.5f, 1f), phase_offset = EngineRandom.Range(1f, 10f);
    private readonly float wave_speed = EngineRandom.Range(1f, 3f), wave_magnitude = EngineRandom.Range(0.05f, 0.15f);
    private readonly bool is_wavy = EngineRandom.Value <= 0.5f;

    public Sprite large_bubble;
    public Sprite small_bubble;
    public SpriteRenderer sprite;
    /// <summary>Seconds until the bubble goes.</summary>
    public float ttl = 10;

    protected override void Created()
    {
        sprite.Sprite = Util.Choose([large_bubble, small_bubble]);
        SyncWaveEffect();
    }

    public void Step()
    {
        Owner.Y += ascent_speed * Clock.Step;
        ttl -= Clock.Step;
        if (ttl <= 0) Destroy(Owner);
    }

    public void Frame(float dt) => SyncWaveEffect();

    /// <summary>Sways in game time: after a pause a bubble would leap to where it had got to meanwhile.</summary>
    public void SyncWaveEffect()
    {
        if (is_wavy) sprite.Owner.Position = new(wave_magnitude * (float)Math.Sin(Clock.Now * wave_speed + phase_offset), 0);
    }
}
