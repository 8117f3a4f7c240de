/*
 * Calls the listeners of a delegate one by one, in the order they were added and on the caller's
 * thread. A plain call would end at the first exception; here each listener has its own try, and
 * what it throws goes to the log.
 */
namespace Engine;

/// <summary>Fires callbacks: none is fine, and a listener that fails stops neither the next one nor the sender.</summary>
public static class Callbacks
{
    public static void Raise(this Action? callback)
    {
        if (callback is null) return;
        // Delegates don't change once made, so a listener that adds or removes others affects the
        // next call, not this one.
        foreach (var listener in Delegate.EnumerateInvocationList(callback))
            try { listener(); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A>(this Action<A>? callback, A a)
    {
        if (callback is null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(callback))
            try { listener(a); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A, B>(this Action<A, B>? callback, A a, B b)
    {
        if (callback is null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(callback))
            try { listener(a, b); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A, B, C>(this Action<A, B, C>? callback, A a, B b, C c)
    {
        if (callback is null) return;
        foreach (var listener in Delegate.EnumerateInvocationList(callback))
            try { listener(a, b, c); }
            catch (Exception e) { Log.Error(e); }
    }
}
