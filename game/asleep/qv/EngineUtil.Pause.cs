using Engine;

namespace Vostle;

/// <summary>A pause for all who need no tag of their own, and a time scale that changes nothing but tells its listeners.</summary>
public static partial class EngineUtil
{
    private const string pause_tag = "engine_util";

    private static float known_time_scale = 1;

    /// <summary>Told the new value and the old one.</summary>
    public static event Action<float, float>? OnChangeTimeScale;
    public static event Action<bool>? OnChangePauseState;

    public static bool is_paused { get; private set; }

    static EngineUtil() => Host.OnReset(() => (known_time_scale, is_paused, OnChangeTimeScale, OnChangePauseState) = (1, false, null, null));

    public static float time_scale
    {
        get => known_time_scale;
        set
        {
            if (value != known_time_scale) OnChangeTimeScale.Raise(value, known_time_scale);
            known_time_scale = value;
        }
    }

    public static void SetPause(bool p)
    {
        bool has_changed = p != is_paused;
        is_paused = p;
        Pauser.instance.Pause(p, pause_tag);
        if (has_changed) OnChangePauseState.Raise(p);
    }

    public static bool TogglePause()
    {
        SetPause(!is_paused);
        return is_paused;
    }
}
