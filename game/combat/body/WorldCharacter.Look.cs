using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>How a body shows that it lives: it breathes, throws itself into its swings, and lights up when it is hit.</summary>
public partial class WorldCharacter
{
    /// <summary>In seconds.</summary>
    private const float flash_time = 0.05f, flash_rest = 0.13f, boss_flash_rest = 0.35f, breath_time = 0.55f,
        lunge_time = 0.06f, recoil_time = 0.04f, return_time = 0.16f, joy_time = 0.12f, boss_leap_time = 0.12f;
    /// <summary>Ways of a body, in hundreds of art pixels.</summary>
    private const float lunge = 0.1f, leap = 0.06f, recoil = 0.08f, joy = 0.14f, boss_leap = 0.1f, boss_tremor = 0.05f;
    /// <summary>The part of a breath by which the next monster breathes later.</summary>
    private const float next_breath = 0.4f;
    /// <summary>In tiles.</summary>
    private const float throwing_distance = 1.5f;
    /// <summary>A body that is lower than this share of its height is just coming or going. Hops and breaths stay above it.</summary>
    private const float lowest = 0.8f;
    /// <summary>Drawing order of a falling body.</summary>
    private const int in_front = 40;

    /// <summary>The shade of each place in the party: the front is the brightest, and neighbours never have the same shade.</summary>
    private static readonly Rgba[] shades =
        [Rgba.White, new(0.96f, 0.95f, 0.98f), new(0.88f, 0.86f, 0.94f), new(0.96f, 0.95f, 0.98f), new(0.88f, 0.86f, 0.94f)];

    private Sprite? plain, breath, flash;
    private bool has_entered;
    private float flash_ttl;

    /// <summary>Moves the picture alone: in lunges, leaps and recoils the monster itself stays where it is.</summary>
    public SceneObject lean;

    private void Instance_On_Fuse()
    {
        plain = character_renderer.Sprite = CharacterDataHelpers.GetSprite(instance.def.personality, instance.fusion_level);
        breath = Variant("_breath");
        // A fused monster keeps its outline, so the flash of its kind fits.
        flash = Variant("_flash") ?? AtlasProvider.Get(plain!.Shelf, instance.def.personality.ToString().ToLowerInvariant() + "_flash");
    }

    private Sprite? Variant(string suffix) => plain == null ? null : AtlasProvider.Get(plain.Shelf, plain.Name + suffix);

    private void StepLook(float dt)
    {
        // A pause would keep the body white.
        flash_ttl -= Clock.RealDt;
        character_renderer.Sprite = (flash_ttl > 0 ? flash : light_share == 0 && IsBreathingOut() ? breath : null) ?? plain;
        StepLight(dt);
    }

    /// <summary>Monsters that idle or hop move already and don't breathe.</summary>
    private bool IsBreathingOut()
    {
        if (has_died || IsIdling() || IsMoving()) return false;
        double breaths = Clock.Now / breath_time + next_breath * (instance.id % 5);
        return ((long)breaths & 1) == 1;
    }

    /// <summary>Carries sparks and missiles, so that none is left when the party goes elsewhere.</summary>
    private SceneObject? Map => world.GetCurrentChunk()?.Owner;

    private void Flash()
    {
        // Many small hits would be one white body, and something as large as a boss must not flicker.
        if (flash_ttl < -(IsBoss() ? boss_flash_rest : flash_rest))
        {
            flash_ttl = flash_time;
            character_renderer.Sprite = flash ?? plain;
            Pool.Take<HitSpark>(spark_fab, Map).Show(this);
        }
        Sway(-recoil * actual_direction, 0, recoil_time);
    }

    /// <summary>Warriors throw themselves forward, mages rise. Those behind do more, since their blow is seen far from them.</summary>
    public void Lunge()
    {
        bool is_behind = party?.GetIndex(this) > 0;
        if (instance.def.@class == CharacterClass.MAGE) Sway(0, is_behind ? 2 * leap : leap, lunge_time);
        else Sway(lunge * actual_direction, is_behind ? leap : 0, lunge_time);
    }

    /// <summary>A boss leaps up when its fight begins, and the ground feels it land.</summary>
    public void Enter()
    {
        if (has_entered || !IsEnemyBoss()) return;
        has_entered = true;
        Moments.ShowBeside(this, CharacterDataHelpers.GetLocalizedString(instance.def.personality), Tone.Bad, "boss_clip");
        Tweens.Kill(lean);
        Tweens.Sequence().Append(lean.Move(new(0, boss_leap), boss_leap_time)).Append(lean.Move(default, boss_leap_time).Ease(EaseKind.InQuad))
            .Call(() => Moments.Shake(world, boss_tremor)).Bind(lean);
    }

    /// <summary>A monster that strikes from behind throws something, which lands with its blow.</summary>
    public void Throw(WorldCharacter target)
    {
        if (MathF.Abs(target.Owner.X - Owner.X) > throwing_distance * World.tile_width) Pool.Take<Bolt>(bolt_fab, Map).Fly(this, target);
    }

    /// <summary>How much of its body is to be seen, from 0 to 1. Its glow and its shadow are as pale.</summary>
    public float Presence => character_renderer.Color.A * Math.Clamp(character_renderer.Owner.ScaleY / lowest, 0, 1);

    /// <summary>Where its body's middle is in the world.</summary>
    public Vector2 GetMiddle() => PlaceOn(new(0, plain!.Height * 0.45f));

    /// <summary>Where a point of its picture is in the world, given in art pixels from the feet: ahead and up.</summary>
    public Vector2 PlaceOn(Vector2 point)
    {
        float size = IsEnemyBoss() ? boss_size : 1, ahead = actual_direction == 1 ? point.X : -point.X;
        return Feet + new Vector2(ahead, point.Y) * size / EngineUtil.pixels_per_unit;
    }

    private void ShadeByPlace(int place) =>
        character_renderer.Color = shades[Math.Clamp(place, 0, shades.Length - 1)] with { A = character_renderer.Color.A };

    /// <summary>A jump for joy.</summary>
    public void Cheer() => Sway(0, joy, joy_time);

    /// <summary>Spins about its middle, in front of those who still stand.</summary>
    private void Tumble()
    {
        var (display, holder) = (character_renderer.Owner, character_renderer.Owner.Parent!);
        float middle = plain!.Height * (0.5f - plain.Pivot.Y) / EngineUtil.pixels_per_unit;
        display.Y = -middle;
        holder.Y = middle * holder.ScaleY;
        holder.Turn(actual_direction * 360, tumble_time).Relative();
        // It goes by the real clock, also in a pause, and must be pale by then.
        character_renderer.Fade(0, tumble_time).Ease(EaseKind.InQuart).Real();
        character_renderer.Order = in_front;
    }

    private void Sway(float x, float y, float there)
    {
        Tweens.Kill(lean);
        Tweens.Sequence().Append(lean.Move(new(x, y), there)).Append(lean.Move(default, return_time).Ease(EaseKind.InOutSine)).Bind(lean);
    }
}
