/*
 * Passes the game's wishes about its window on to SdlWindow, and those about the clipboard and web
 * addresses straight to SDL, keeping no state besides the window.
 */
using static SDL.SDL3;

namespace Engine;

internal sealed class SdlShell(SdlWindow window) : IShell
{
    public (int Width, int Height) Size
    {
        get => window.Size;
        set => window.Size = value;
    }

    public bool IsFullScreen
    {
        get => window.IsFullScreen;
        set => window.IsFullScreen = value;
    }

    public IReadOnlyList<(int Width, int Height)> Sizes => window.Sizes;

    public (int Width, int Height) DisplaySize => window.DisplaySize;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void SetIcon(Picture icon) => window.SetIcon(icon);
    public void SetSurroundings(Picture tile) => window.SetSurroundings(tile);

    public void Remind(string text) => window.Remind(text);

    /// <summary>
    /// Needs an absolute address, as AbsoluteUri throws for a relative one; false means that SDL
    /// couldn't open it.
    /// </summary>
    public bool Open(Uri address) => SDL_OpenURL(address.AbsoluteUri);
}
