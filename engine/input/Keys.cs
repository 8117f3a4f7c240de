namespace Engine;

public static class Keys
{
    private static readonly HashSet<Key> down = [];

    static Keys() => Host.OnReset(down.Clear);

    /// <summary>It went down in this frame. While a text field is focused, it keeps all keys to itself.</summary>
    public static bool Down(Key key) => down.Contains(key);

    internal static void BeginFrame() => down.Clear();

    internal static void Press(Key key) => down.Add(key);
}
