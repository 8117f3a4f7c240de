namespace Engine;

public enum LogKind { Info, Warning, Error }

/// <summary>The one place where messages and caught exceptions go. Whoever wants them listens to <see cref="Written"/>.</summary>
public static class Log
{
    /// <summary>Raised with the message, the same with its stack trace ("" when there is none), and the kind.</summary>
    public static event Action<string, string, LogKind>? Written;

    /// <summary>Caught exceptions only, before they are written: message and stack trace. Maybe on another thread.</summary>
    public static event Action<string, string>? Caught;

    /// <summary>The user's folder. Its name is the user's own, so no message shows it.</summary>
    private static readonly string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    public static void Info(string message) => Write(message, "", LogKind.Info);

    public static void Warning(string message) => Write(message, "", LogKind.Warning);

    public static void Error(string message) => Write(message, message + "\n" + Environment.StackTrace, LogKind.Error);

    public static void Error(Exception exception)
    {
        string message = $"{exception.GetType().Name}: {exception.Message}", stack = exception.ToString();
        Caught.Raise(Hide(message), Hide(stack));
        Write(message, stack, LogKind.Error);
    }

    private static string Hide(string text) => home.Length > 1 ? text.Replace(home, "~") : text;

    /// <summary>The terminal may be what has failed: it was closed, or writes to a full disk.</summary>
    private static void TellTerminal(Exception e)
    {
        try { Console.Error.WriteLine(e); }
        catch (IOException) { }
    }

    private static void Write(string message, string stack, LogKind kind)
    {
        if (Written is not { } listeners) return;
        (message, stack) = (Hide(message), Hide(stack));
        foreach (var listener in listeners.GetInvocationList())
            // A listener that fails can't be reported here: its report would come back to it.
            try { ((Action<string, string, LogKind>)listener)(message, stack, kind); }
            catch (Exception e) { TellTerminal(e); }
    }
}
