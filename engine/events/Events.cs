/*
 * Walks the listeners of a delegate in order, with a try around each, so that an exception is
 * logged and the walk goes on. The overloads differ only in how many arguments they hand to each
 * listener.
 */
namespace Engine;

/// <summary>Fires multicast callbacks. There may be none, and one that fails stops neither the next nor the sender.</summary>
public static class Events
{
    public static void Raise(this Action? callbacks)
    {
        // There is no check for null because EnumerateInvocationList takes null and then yields
        // nothing.
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A>(this Action<A>? callbacks, A a)
    {
        // All listeners get the same argument, so a change that one makes to an object is seen by
        // those after it.
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(a); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A, B>(this Action<A, B>? callbacks, A a, B b)
    {
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(a, b); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A, B, C>(this Action<A, B, C>? callbacks, A a, B b, C c)
    {
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(a, b, c); }
            catch (Exception e) { Log.Error(e); }
    }

    public static void Raise<A, B, C, D>(this Action<A, B, C, D>? callbacks, A a, B b, C c, D d)
    {
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(a, b, c, d); }
            catch (Exception e) { Log.Error(e); }
    }

    /// <summary>
    /// The exception is called failure here, since e is already the fifth argument.
    /// </summary>
    public static void Raise<A, B, C, D, E>(this Action<A, B, C, D, E>? callbacks, A a, B b, C c, D d, E e)
    {
        foreach (var one in Delegate.EnumerateInvocationList(callbacks))
            try { one(a, b, c, d, e); }
            catch (Exception failure) { Log.Error(failure); }
    }
}
