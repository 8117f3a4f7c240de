using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A star that crosses the sky and comes down behind the hedge. The ground trembles, everybody jumps, and a cold light stays.</summary>
public sealed class FallingStar : Component
{
    private const float first_look = 0.9f, fall_time = 1.5f, flash_time = 0.6f, brightest = 0.85f, tremor_time = 0.9f, fright = 9, fright_time = 0.35f;
    private const int sparks = 22;
    /// <summary>The star's way from where it is first seen to where it lands.</summary>
    private static readonly Vector2 way = new(-136, -343), tremor = new(0, 5);

    public SceneObject star;
    public Image flash;
    public SparkBurst burst;
    /// <summary>The land with all that is on it.</summary>
    public SceneObject land;
    public SceneObject crater;
    public List<SceneObject> witnesses = [];

    protected override void Started() => Run(Fall());

    private IEnumerator<Wait> Fall()
    {
        yield return Wait.Seconds(first_look);
        star.Active = true;
        yield return Wait.For(star.Slide(way, fall_time).Relative().Ease(EaseKind.InQuad));
        star.Active = false;
        crater.Active = true;
        flash.Color = Tone.Main with { A = brightest };
        flash.Fade(0, flash_time);
        burst.Fire(Rgba.Hex(0x72cbe2), sparks);
        land.PunchPosition(tremor, tremor_time, 14);
        foreach (var witness in witnesses) witness.Jump(witness.Position, fright, fright_time);
        EngineUtil.GetAudioPlayer()?.Play(AudioClips.Get("boss_clip"), 0.8f, ChannelNames.sfx);
    }
}
