using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The window. The game's picture is copied into it without blending, in whole or half steps, with bars.</summary>
internal sealed unsafe class SdlWindow : IDisposable
{
    /// <summary>Screen pixels that a title bar takes.</summary>
    private const int TitleBar = 40;
    private static readonly float[] smallScales = [1 / 2f, 2 / 3f, 3 / 4f, 5 / 6f];

    private readonly SDL_Window* window;
    private readonly string title;
    private SDL_Renderer* renderer;
    private SDL_Texture* canvas;
    private int canvasWidth, canvasHeight;
    private SDL_FRect view;
    private Surroundings? surroundings;

    private SdlWindow(SDL_Window* window, SDL_Renderer* renderer, string title)
    {
        this.window = window;
        this.title = title;
        this.renderer = renderer;
    }

    public SDL_Renderer* Renderer => renderer;

    /// <summary>A graphics card draws; without one our own rasteriser is several times faster than SDL's.</summary>
    public bool HasCard => SDL_GetRendererName(renderer) != "software" && !IsImitated;

    /// <summary>On machines without a card, say virtual ones, a driver may play one with all their cores. Whoever asks for it by name gets it.</summary>
    private static bool IsImitated
    {
        get
        {
            if (SDL_GetHint(SDL_HINT_RENDER_DRIVER) != null) return false;
            const uint rendererName = 0x1f01;
            var ask = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
            return ask != null && Marshal.PtrToStringUTF8(ask(rendererName)) is { } name
                && (name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("swrast"));
        }
    }

    /// <summary>Imitating a card takes longer to begin than all the rest of the game, so it isn't even tried where there is none.</summary>
    private static bool LacksCard => OperatingSystem.IsLinux() && SDL_GetHint(SDL_HINT_RENDER_DRIVER) == null
        && !Directory.Exists("/dev/dri") && !File.Exists("/dev/nvidiactl") && !File.Exists("/dev/dxg");

    public bool IsMinimised => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    public void ComeForward()
    {
        if (IsMinimised) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    public bool HasFocus => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0 || Size == DisplaySize;
        set
        {
            SDL_SetWindowFullscreen(window, value);
            SDL_SyncWindow(window);
            if (value && !IsFullScreen) Cover();
        }
    }

    /// <summary>Without a window manager nobody hears that a window wants the full screen.</summary>
    private void Cover()
    {
        SDL_Rect area;
        if (!SDL_GetDisplayBounds(SDL_GetDisplayForWindow(window), &area)) return;
        SDL_SetWindowPosition(window, area.x, area.y);
        SDL_SetWindowSize(window, area.w, area.h);
        SDL_SyncWindow(window);
    }

    /// <summary>Letters arrive, and a screen keyboard shows, only while somebody wants them.</summary>
    public bool IsTypedInto
    {
        set
        {
            if (value == SDL_TextInputActive(window)) return;
            if (value) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        }
    }

    /// <summary>
    /// Starts the window library. Where no message bus runs, it would try to start one, and to do so copy this whole process: a tenth of the way
    /// to the first picture.
    /// </summary>
    private static bool Begin()
    {
        const string bus = "DBUS_SESSION_BUS_ADDRESS";
        bool lacksBus = OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable(bus) == null
            && !File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/", "bus"));
        if (lacksBus) SDL_setenv_unsafe(bus, "unix:path=/dev/null", 0);
        ClickCopies.Ignore();
        bool hasBegun = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        // A browser that the game opens may start one.
        if (lacksBus) SDL_unsetenv_unsafe(bus);
        return hasBegun;
    }

    /// <summary>None when this machine has no display, with the reason.</summary>
    /// <param name="kept">
    /// The size, as "540x960", and whether the window fills the screen. Anything else, or what the display has no room for, gives the best size.
    /// </param>
    public static SdlWindow? Open(string title, Task<(string Size, bool IsFullScreen)> kept, out string reason)
    {
        reason = "";
        if (!Begin() || SDL_GetCurrentVideoDriver() is "dummy" or "offscreen")
        {
            reason = SDL_GetError() is { Length: > 0 } error ? error : "only a dummy display is there";
            return null;
        }
        var (size, isFullScreen) = kept.GetAwaiter().GetResult();
        var (width, height) = FirstSize(size);
        // The renderer may make the window anew. One that is already seen would move up by its title bar.
        var flags = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | (isFullScreen ? SDL_WindowFlags.SDL_WINDOW_FULLSCREEN : 0);
        var window = SDL_CreateWindow(title, width, height, flags);
        var renderer = window == null ? null : MakeRenderer(window);
        if (renderer == null)
        {
            reason = SDL_GetError() ?? "no window";
            if (window != null) SDL_DestroyWindow(window);
            return null;
        }
        SDL_SetWindowMinimumSize(window, Screen.Width / 2, Screen.Height / 2);
        SDL_ShowWindow(window);
        var opened = new SdlWindow(window, renderer, title);
        if (isFullScreen) opened.IsFullScreen = true;
        return opened;
    }

    private static SDL_Renderer* MakeRenderer(SDL_Window* window)
    {
        // The window's own surface would ask for an imitated card, too.
        if (LacksCard) SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        var renderer = SDL_CreateRenderer(window, LacksCard ? SDL_SOFTWARE_RENDERER : (Utf8String)null);
        if (renderer != null) SDL_SetRenderVSync(renderer, 1);
        return renderer;
    }

    /// <summary>The kept size; where that doesn't fit the display, the largest one that does.</summary>
    private static (int, int) FirstSize(string kept)
    {
        SDL_Rect area;
        string[] sides = kept.Split('x');
        return sides.Length == 2 && int.TryParse(sides[0], out int width) && int.TryParse(sides[1], out int height)
            && SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &area) && width <= area.w && height <= area.h
            ? (width, height) : SizesOn(SDL_GetPrimaryDisplay())[^1];
    }

    /// <summary>
    /// Half steps of the picture's size, so that all art pixels stay equal. A display without room for the whole picture has some in between.
    /// </summary>
    private static List<(int Width, int Height)> SizesOn(SDL_DisplayID display)
    {
        SDL_Rect area;
        if (!SDL_GetDisplayUsableBounds(display, &area)) (area.w, area.h) = (Screen.Width, Screen.Height + TitleBar);
        float room = MathF.Min(area.w / (float)Screen.Width, (area.h - TitleBar) / (float)Screen.Height);
        var sizes = new List<(int, int)>();
        void Add(float scale) => sizes.Add(((int)MathF.Round(Screen.Width * scale), (int)MathF.Round(Screen.Height * scale)));
        for (int half = 1; room >= 1 && half <= (int)(room * 2); half++) Add(half / 2f);
        foreach (float scale in smallScales)
            if (room < 1 && (scale <= room || sizes.Count == 0)) Add(scale);
        return sizes;
    }

    public IReadOnlyList<(int Width, int Height)> Sizes => SizesOn(SDL_GetDisplayForWindow(window));

    public (int Width, int Height) DisplaySize
    {
        get
        {
            SDL_Rect area;
            return SDL_GetDisplayBounds(SDL_GetDisplayForWindow(window), &area) ? (area.w, area.h) : Size;
        }
    }

    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return (width, height);
        }
        set
        {
            SDL_SetWindowSize(window, value.Width, value.Height);
            SDL_SyncWindow(window);
            // A larger one could end below the screen, and one that comes from a full screen begin above it.
            SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
        }
    }

    public void SetIcon(Picture icon)
    {
        fixed (uint* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    public void SetSurroundings(Picture tile)
    {
        surroundings?.Dispose();
        surroundings = new(tile);
    }

    /// <summary>While the window is minimised, its title is all that can be read.</summary>
    public void Remind(string text)
    {
        SDL_SetWindowTitle(window, text == "" ? title : text);
        SDL_FlashWindow(window, text == "" ? SDL_FlashOperation.SDL_FLASH_CANCEL : SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    /// <summary>From window coordinates to the game's screen, y up.</summary>
    public (float X, float Y) ToScreen(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        if (view.w <= 0) return (0, 0);
        return ((x * density - view.x) * Screen.Width / view.w, Screen.Height - (y * density - view.y) * Screen.Height / view.h);
    }

    /// <summary>The surface that the game draws to on the graphics card.</summary>
    public void Aim() => SDL_SetRenderTarget(renderer, Canvas(SDL_TextureAccess.SDL_TEXTUREACCESS_TARGET));

    /// <summary>Takes over a picture that was drawn in memory.</summary>
    public void Upload(Picture picture)
    {
        var texture = Canvas(SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING);
        fixed (uint* pixels = picture.Pixels) SDL_UpdateTexture(texture, null, (nint)pixels, picture.Width * 4);
    }

    private SDL_Texture* Canvas(SDL_TextureAccess access)
    {
        if (canvas != null && canvasWidth == Screen.Width && canvasHeight == Screen.Height) return canvas;
        Release();
        (canvasWidth, canvasHeight) = (Screen.Width, Screen.Height);
        canvas = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, access, canvasWidth, canvasHeight);
        SDL_SetTextureBlendMode(canvas, SDL_BlendMode.SDL_BLENDMODE_NONE);
        return canvas;
    }

    /// <summary>Shows the last picture; also when nothing new was drawn.</summary>
    public void Present()
    {
        SDL_SetRenderTarget(renderer, null);
        int width, height;
        SDL_GetRenderOutputSize(renderer, &width, &height);
        float scale = MathF.Min(width / (float)Screen.Width, height / (float)Screen.Height);
        // Whole art pixels have two screen pixels, so half steps of the window still show equal ones.
        if (scale >= 1) scale = MathF.Floor(scale * 2) / 2;
        float w = MathF.Round(Screen.Width * scale), h = MathF.Round(Screen.Height * scale);
        view = new() { x = MathF.Floor((width - w) / 2), y = MathF.Floor((height - h) / 2), w = w, h = h };
        SDL_SetRenderDrawColor(renderer, 0x1a, 0x10, 0x20, 255);
        SDL_RenderClear(renderer);
        surroundings?.Show(renderer, view, width, height);
        if (canvas != null)
        {
            // Made smaller, a pixel mixes those it covers: leaving some out would make strokes of uneven width.
            SDL_SetTextureScaleMode(canvas, scale < 1 ? SDL_ScaleMode.SDL_SCALEMODE_LINEAR
                : scale == MathF.Floor(scale) ? SDL_ScaleMode.SDL_SCALEMODE_NEAREST : SDL_ScaleMode.SDL_SCALEMODE_PIXELART);
            fixed (SDL_FRect* to = &view) SDL_RenderTexture(renderer, canvas, null, to);
        }
        SDL_RenderPresent(renderer);
    }

    /// <summary>The graphics card is gone for good, say because its driver was exchanged: begins anew with whatever draws now.</summary>
    public void Renew()
    {
        Release();
        SDL_DestroyRenderer(renderer);
        renderer = MakeRenderer(window);
    }

    /// <summary>The next frame makes its surface anew.</summary>
    public void Release()
    {
        if (canvas != null) SDL_DestroyTexture(canvas);
        canvas = null;
        surroundings?.Dispose();
    }

    public void Dispose()
    {
        Release();
        SDL_DestroyRenderer(renderer);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
