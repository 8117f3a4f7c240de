namespace Engine;

/// <summary>The program around the game: its window, the clipboard, leaving.</summary>
public static class App
{
    internal static IShell Shell = new NoShell();

    private static volatile bool isToldToQuit, isCalled;

    static App() => Host.OnReset(static () =>
    {
        (Leaving, IsQuitting, isToldToQuit, isCalled) = (null, false, false, false);
        if (Shell is NoShell) Shell = new NoShell();
    });

    /// <summary>On quit, window close and loss of focus: the last chance to write what is queued.</summary>
    public static event Action? Leaving;

    public static bool IsQuitting { get; private set; }

    public static string Version { get; set; } = "1.0";

    public static (int Width, int Height) WindowSize { get => Shell.Size; set => Shell.Size = value; }

    public static bool IsFullScreen { get => Shell.IsFullScreen; set => Shell.IsFullScreen = value; }

    /// <summary>Sizes in which every art pixel is a whole number of half screen pixels.</summary>
    public static IReadOnlyList<(int Width, int Height)> WindowSizes => Shell.Sizes;

    /// <summary>The size of a full screen.</summary>
    public static (int Width, int Height) DisplaySize => Shell.DisplaySize;

    /// <summary>No part of a desktop window is hidden.</summary>
    public static (int X, int Y, int Width, int Height) SafeArea => (0, 0, Screen.Width, Screen.Height);

    public static string Clipboard { get => Shell.Clipboard; set => Shell.Clipboard = value; }

    /// <summary>Stands in the window's title bar and among the running programs.</summary>
    public static void SetIcon(Picture icon) => Shell.SetIcon(icon);

    /// <summary>A seamless tile to lie beside the game where the window is wider.</summary>
    public static void SetSurroundings(Picture tile) => Shell.SetSurroundings(tile);

    public static void Quit()
    {
        TellLeaving();
        IsQuitting = true;
    }

    /// <summary>From any thread, say when the system ends the program. It is heard before the next frame, and while the game is minimised.</summary>
    public static void QuitSoon() => isToldToQuit = true;

    /// <summary>From any thread: the window comes before all others, also out of the running programs.</summary>
    public static void ComeForwardSoon() => isCalled = true;

    internal static bool HearCall()
    {
        bool wasCalled = isCalled;
        isCalled = false;
        return wasCalled;
    }

    internal static void HearQuit()
    {
        if (isToldToQuit && !IsQuitting) Quit();
    }

    /// <summary>Only absolute https addresses: others could start a program.</summary>
    public static bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps) return false;
        return Shell.Open(uri);
    }

    internal static void TellLeaving() => Leaving.Raise();
}

/// <summary>What only a window can do.</summary>
internal interface IShell
{
    (int Width, int Height) Size { get; set; }
    bool IsFullScreen { get; set; }
    IReadOnlyList<(int Width, int Height)> Sizes { get; }
    (int Width, int Height) DisplaySize { get; }
    string Clipboard { get; set; }
    void SetIcon(Picture icon);
    void SetSurroundings(Picture tile);
    /// <summary>Shows a text while the window is minimised; an empty one takes the last one back.</summary>
    void Remind(string text);
    bool Open(Uri address);
}

internal sealed class NoShell : IShell
{
    public (int Width, int Height) Size { get; set; } = (Screen.DefaultWidth, Screen.DefaultHeight);
    public bool IsFullScreen { get; set; }
    public IReadOnlyList<(int Width, int Height)> Sizes => [(Screen.DefaultWidth / 2, Screen.DefaultHeight / 2), (Screen.DefaultWidth, Screen.DefaultHeight)];
    public (int Width, int Height) DisplaySize => (1920, 1080);
    public string Clipboard { get; set; } = "";
    public string Reminder { get; private set; } = "";
    public void SetIcon(Picture icon) { }
    public void SetSurroundings(Picture tile) { }
    public void Remind(string text) => Reminder = text;
    public bool Open(Uri address) => false;
}
