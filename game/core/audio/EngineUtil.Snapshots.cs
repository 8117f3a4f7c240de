/*
 * Moves a mixer's filter to a named preset by tweening each parameter from its present value to
 * the preset's.
 */
using Engine;

namespace Vostle;

/// <summary>Named states of the music's filter.</summary>
public static partial class EngineUtil
{
    private static readonly Dictionary<string, (string parameter, float value)[]> snapshots = new()
    {
        ["open"]    = [("frequency", MixerGroup.Open), ("resonance", 0)],
        ["muffled"] = [("frequency", 350),             ("resonance", 1.77f)],
    };

    public static void TransitionToNamedSnapshot(Mixer mixer, string name, float duration)
    {
        // A name missing from the table throws KeyNotFoundException before any tween starts.
        foreach (var (parameter, value) in snapshots[name]) Tweens.Value(mixer[parameter], value, duration, x => mixer[parameter] = x).Real();
    }
}
