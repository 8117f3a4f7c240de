using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A glowing beam from the eyes of one monster to another. It only shines: it hurts nobody.</summary>
public sealed class WorldLaserVision : Component, IFrame
{
    /// <summary>In seconds.</summary>
    private const float fade_in_time = 1, fade_out_time = 0.5f;
    /// <summary>Art pixels from the feet of the only kind that stares: ahead and up.</summary>
    private static readonly Vector2 eyes = new(9, 46);

    private WorldCharacter caster, target_character;
    private bool pending_destruction;

    /// <summary>A single pixel to the left of its place, stretched from one head to the other.</summary>
    public SpriteRenderer beam;

    public void Init(WorldCharacter caster, WorldCharacter target_character)
    {
        (this.caster, this.target_character) = (caster, target_character);
        Owner.Position = caster.PlaceOn(eyes);
        SyncBeamLengthAndAngle();
        beam.Fade(1, fade_in_time).From(0);
    }

    public void Frame(float dt)
    {
        if (pending_destruction) return;
        if (IsThere(target_character) && IsThere(caster)) SyncBeamLengthAndAngle();
        else PrettyDestroy();
    }

    private static bool IsThere(WorldCharacter character) => character.Exists() && character.IsAlive();

    public void SyncBeamLengthAndAngle()
    {
        var way = target_character.GetMiddle() - Owner.Position;
        beam.Owner.Scale = new(way.Length() * EngineUtil.pixels_per_unit, 2 + 2 * (float)Math.Abs(Math.Sin(Clock.Now * 10)));
        beam.Owner.Rotation = float.RadiansToDegrees(MathF.Atan2(-way.Y, -way.X));
    }

    public void PrettyDestroy()
    {
        pending_destruction = true;
        beam.Fade(0, fade_out_time).OnComplete(() => Destroy(Owner));
    }
}
