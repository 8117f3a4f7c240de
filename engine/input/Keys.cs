namespace Engine;

public static class Keys
{
    private static readonly HashSet<Key> down = [];

    static Keys() => Host.OnReset(down.Clear);

    /// <summary>Whether a key went down in this frame. A text field that is focused keeps all keys to itself.</summary>
    public static bool Down(Key key) => down.Contains(key);

    internal static void BeginFrame() => down.Clear();

    internal static void Press(Key key) => down.Add(key);
}
