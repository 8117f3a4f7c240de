using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Brings raw touches to the objects that asked for them. Only the frontmost one under a finger is touched.</summary>
public sealed class QVTouchDispatcher : Component, IFrame
{
    /// <summary>Half a centimetre of a phone's screen, in pixels. A finger that ends further from its start hasn't clicked.</summary>
    private const float click_distance = 40;

    private static readonly List<SceneObject> listeners = [];

    /// <summary>What each finger has landed on, by the finger's number.</summary>
    private readonly Dictionary<int, SceneObject> touch_associations = [];

    static QVTouchDispatcher() => Host.OnReset(listeners.Clear);

    public static void RegisterForEvents(SceneObject x) => listeners.Add(x);

    public static void UnregisterForEvents(SceneObject x) => listeners.Remove(x);

    public void Frame(float dt)
    {
        bool has_moved = false;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began) Begin(touch);
            else if (touch.Phase == TouchPhase.Ended) End(touch);
            has_moved |= touch.Phase == TouchPhase.Moved;
        }
        if (!has_moved) return;
        foreach (var touched in touch_associations.Values.ToArray()) Tell(touched, static handler => handler.QVOnPointerDrag());
    }

    private void Begin(Touch touch)
    {
        if (FindListener(touch.Position) is not { } touched) return;
        touch_associations[touch.Id] = touched;
        Tell(touched, handler => handler.QVOnPointerDown(touch));
    }

    /// <summary>What a finger has left by a longer way still hears of movement, until the same finger taps or lands on something else.</summary>
    private void End(Touch touch)
    {
        if (Vector2.Distance(touch.Start, touch.Position) < click_distance && touch_associations.Remove(touch.Id, out var touched)
            && FindListener(touch.Position) == touched) Tell(touched, handler => handler.QVOnPointerClick(touch));
        foreach (var listener in listeners.ToArray()) Tell(listener, handler => handler.QVOnPointerUp(touch));
    }

    private static SceneObject? FindListener(Vector2 point) => Ui.Hits(point).FirstOrDefault() is { } first && listeners.Contains(first) ? first : null;

    internal static void Tell(SceneObject x, Action<ITouched> message)
    {
        if (!x.Exists()) return;
        foreach (var handler in x.Components.OfType<ITouched>().ToArray()) message.Raise(handler);
    }
}
