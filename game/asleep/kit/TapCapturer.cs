/*
 * Hands touches on to listeners that lie beneath it. Interface events arrive through Down, Up and
 * Click, raw touches through QVTouchDispatcher, with which it registers while it lives. Presses
 * and clicks reach only listeners under the finger, while releases reach them all. Raw clicks and
 * drags aren't passed on.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Lies over other things, catches their touches and passes them on to those of its listeners that are under the finger.</summary>
public sealed class TapCapturer : Component, IDown, IUp, IClick, ITouched
{
    public readonly List<SceneObject> listeners = [];

    protected override void Started() => QVTouchDispatcher.RegisterForEvents(Owner);

    protected override void Destroyed() => QVTouchDispatcher.UnregisterForEvents(Owner);

    public void AddListener(Component component) => AddListener(component.Owner);

    public void AddListener(SceneObject listener) => listeners.Add(listener);

    public void ClearListeners() => listeners.Clear();

    public void Down(in PointerEvent e)
    {
        // A lambda can't capture an in parameter, so the event is copied.
        var at = e;
        foreach (var x in Under(e.Position)) Send<IEnter>(x, handler => handler.Enter(at));
        // Hits are looked up again, because an Enter handler may have moved or removed something.
        foreach (var x in Under(e.Position)) Send<IDown>(x, handler => handler.Down(at));
    }

    public void Up(in PointerEvent e)
    {
        var at = e;
        // Goes to every listener, so one that the finger has slid off still hears its exit and
        // release.
        foreach (var x in listeners.ToArray()) Send<IExit>(x, handler => handler.Exit(at));
        foreach (var x in listeners.ToArray()) Send<IUp>(x, handler => handler.Up(at));
    }

    public void Click(in PointerEvent e)
    {
        var at = e;
        // Enter comes first here too, so a listener that has already had its Exit is entered again
        // before the click.
        foreach (var x in Under(e.Position)) Send<IEnter>(x, handler => handler.Enter(at));
        foreach (var x in Under(e.Position)) Send<IClick>(x, handler => handler.Click(at));
    }

    void ITouched.QVOnPointerDown(Touch touch)
    {
        foreach (var x in Under(touch.Position)) Send<ITouched>(x, handler => handler.QVOnPointerEnter(touch));
        foreach (var x in Under(touch.Position)) Send<ITouched>(x, handler => handler.QVOnPointerDown(touch));
    }

    void ITouched.QVOnPointerUp(Touch touch)
    {
        foreach (var x in listeners.ToArray()) Send<ITouched>(x, handler => handler.QVOnPointerExit(touch));
        foreach (var x in listeners.ToArray()) Send<ITouched>(x, handler => handler.QVOnPointerUp(touch));
    }

    /// <summary>
    /// Takes every listener in the stack of hits, not just the frontmost, and leaves out the
    /// capturer itself.
    /// </summary>
    private List<SceneObject> Under(Vector2 point) => Ui.Hits(point).FindAll(hit => hit != Owner && listeners.Contains(hit));

    /// <summary>
    /// Skips objects that an earlier handler has destroyed. The handlers are copied, so a call may
    /// add or remove components.
    /// </summary>
    private void Send<T>(SceneObject x, Action<T> call) where T : class
    {
        if (!x.Exists() || x == Owner) return;
        foreach (var handler in x.Components.OfType<T>().ToArray()) call.Raise(handler);
    }
}
