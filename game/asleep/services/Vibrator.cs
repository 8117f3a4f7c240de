using Engine;

namespace Vostle;

/// <summary>However many ask for it in one frame, the device vibrates once.</summary>
public sealed class Vibrator : Component, IFrame
{
    private readonly List<Vibration> queued_vibes = [];

    /// <summary>None where nothing can vibrate.</summary>
    public Action? device;

    public void Vibrate() => queued_vibes.Add(default);

    public void Frame(float dt)
    {
        if (queued_vibes.Count == 0) return;
        queued_vibes.Clear();
        device.Raise();
    }
}

/// <summary>A wish, without any details so far.</summary>
public readonly record struct Vibration;
