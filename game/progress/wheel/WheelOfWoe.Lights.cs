using Engine;

namespace Vostle;

/// <summary>Two lamps for each part of the wheel on its rim, and some more around its middle.</summary>
public partial class WheelOfWoe
{
    private const float blink_time = 0.195f, rest_time = 0.4f, flash_time = 0.3f, gain = 0.15f;
    private const float swing_back = 12, swing_time = 0.15f, turn_time = 2;
    private const float nod = 4, nod_time = 0.2f;
    private const int num_turns = 3;
    private const int start = 10, fastest = 30, slowest = 5, long_trail = 20, short_trail = 10;

    private static readonly Rgba on_color = Rgba.White, off_color = Rgba.White with { A = 0 };

    private AudioClip next_clip;

    public List<Image> perimeter_lights;
    public List<Image> inner_ring_lights;
    public AudioClip wah_clip;
    public AudioClip beep_clip;
    public AudioClip boop_clip;
    public AudioClip fif_clip;

    private IEnumerator<Wait> Idle()
    {
        foreach (var lights in (List<Image>[])[perimeter_lights, inner_ring_lights])
            for (int i = 0; i < lights.Count; i++) Light(lights[i], (i & 2) == 0);
        for (int turn = 0; ; turn = 1 - turn)
        {
            yield return Wait.RealSeconds(blink_time);
            Flip(perimeter_lights, turn);
            Flip(inner_ring_lights, 1 - turn);
        }
    }

    /// <summary>A light runs around and grows slower, until it stands in the middle of the drawn segment.</summary>
    private IEnumerator<Wait> Spin(int segment)
    {
        try
        {
            idle.Stop();
            SetAll(perimeter_lights, false);
            SetAll(inner_ring_lights, false);
            next_clip = beep_clip;
            Turn();
            int steps = GetNumSteps(segment, perimeter_lights.Count);
            float speed = fastest;
            for (int k = 0; k < steps; k++)
            {
                SetAll(perimeter_lights, false);
                int trail = speed > long_trail ? 2 : speed > short_trail ? 1 : 0;
                for (int i = 0; i <= trail; i++) Light(perimeter_lights[(start + k - i) % perimeter_lights.Count], true);
                Nod((start + k) % perimeter_lights.Count);
                if (k % 2 == 1) Tick();
                yield return Wait.RealSeconds(1 / speed);
                float way = (float)k / steps;
                speed = MathF.Max(slowest, fastest - fastest * way * way);
            }
            yield return Wait.RealSeconds(rest_time);

            prize.Show(slices[winning_slice_idx], slice_token_positions[winning_slice_idx].WorldPosition);
            var winners = GetLightsForSliceIdx(winning_slice_idx).Concat(inner_ring_lights).ToList();
            foreach (var (lit, clip) in ((bool, AudioClip)[])[(false, beep_clip), (true, boop_clip), (false, beep_clip), (true, fif_clip)])
            {
                SetAll(winners, lit);
                PlaySfx(clip);
                yield return Wait.RealSeconds(flash_time);
            }
        }
        finally { Complete(); }
        PrettyDestroy();
    }

    /// <summary>The wheel comes to rest as it stood, before the light does: only the light decides.</summary>
    private void Turn() => Tweens.Sequence()
        .Append(disc.Turn(swing_back, swing_time)).Append(disc.Turn(-360 * num_turns, turn_time).Ease(EaseKind.OutQuart))
        .Call(() => disc.Rotation = 0).Real().Bind(disc);

    /// <summary>Each prize stirs when the light comes to it.</summary>
    private void Nod(int light)
    {
        for (int i = 0; i < slices.Count; i++)
            if (light == 2 * WheelSlices.GetFirstSegmentIdx(slices, i)) slice_token_positions[i].PunchPosition(new(0, nod), nod_time, 0, 0).Real();
    }

    /// <summary>The light runs once past the top, and on to the segment's own lamp: the second of its two.</summary>
    public static int GetNumSteps(int segment, int num_lights) => 2 * segment + 2 + num_lights - start;

    /// <summary>The lamps of a slice, up to the first one of the next, which stands on the line between them.</summary>
    private IEnumerable<Image> GetLightsForSliceIdx(int slice_idx)
    {
        int first = 2 * WheelSlices.GetFirstSegmentIdx(slices, slice_idx);
        for (int i = 0; i <= 2 * slices[slice_idx].num_segments; i++) yield return perimeter_lights[(first + i) % perimeter_lights.Count];
    }

    private static void Flip(List<Image> lights, int first)
    {
        for (int i = first; i < lights.Count; i += 2) Light(lights[i], lights[i].Color.A <= 0);
    }

    private static void SetAll(List<Image> lights, bool lit)
    {
        foreach (var light in lights) Light(light, lit);
    }

    private static void Light(Image light, bool lit) => light.Color = lit ? on_color : off_color;

    private void Tick()
    {
        PlaySfx(next_clip);
        next_clip = next_clip == beep_clip ? boop_clip : beep_clip;
    }

    private static void PlaySfx(AudioClip clip) => EngineUtil.GetAudioPlayer()?.Play(clip, gain);
}
