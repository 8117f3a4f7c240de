namespace Vostle;

public static partial class Util
{
    public static void CallIfNotNull(Action? fun) => fun?.Invoke();

    public static void CallIfNotNull(Delegate? fun, params object?[] args) => fun?.DynamicInvoke(args);

    /// <summary>Calls all listeners and hands each a callback to say that it is done; <paramref name="on_complete"/> runs when all have.</summary>
    public static void OnAllComplete(Delegate evt, object?[] parms, Action on_complete)
    {
        int waiting = evt.GetInvocationList().Length;
        evt.DynamicInvoke([.. parms, (Action)(() => { if (--waiting == 0) on_complete(); })]);
    }
}
