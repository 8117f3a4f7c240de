using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A tile, seamless to the sides, on whatever the window has around the game's picture.</summary>
internal sealed unsafe class Surroundings(Picture tile) : IDisposable
{
    /// <summary>Screen pixels. Bars that are narrower stay plain.</summary>
    private const float least = 24;
    /// <summary>Art pixels of the dark edge around the game.</summary>
    private const int edge = 2;
    /// <summary>Screen pixels of an art pixel.</summary>
    private const float pixel = 2;

    private SDL_Texture* texture;

    /// <summary>Lays one picture behind the whole window, so that it goes on from each bar to the next. The game is drawn over it.</summary>
    public void Show(SDL_Renderer* renderer, SDL_FRect view, int width, int height)
    {
        if (MathF.Max(view.x, view.y) < least) return;
        if (texture == null) texture = Load(renderer);
        // The tile repeats only to the sides, so one is as high as the window.
        float scale = MathF.Max(MathF.Round(pixel * view.h / Screen.Height), MathF.Ceiling(height / (float)tile.Height));
        var all = new SDL_FRect { w = width, h = height };
        SDL_RenderTextureTiled(renderer, texture, null, scale, &all);
        float rim = edge * scale;
        var shade = new SDL_FRect { x = view.x - rim, y = view.y - rim, w = view.w + 2 * rim, h = view.h + 2 * rim };
        SDL_SetRenderDrawColor(renderer, 0x10, 0x08, 0x14, 255);
        SDL_RenderFillRect(renderer, &shade);
    }

    private SDL_Texture* Load(SDL_Renderer* renderer)
    {
        var made = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC, tile.Width, tile.Height);
        fixed (uint* pixels = tile.Pixels) SDL_UpdateTexture(made, null, (nint)pixels, tile.Width * 4);
        SDL_SetTextureScaleMode(made, SDL_ScaleMode.SDL_SCALEMODE_NEAREST);
        SDL_SetTextureBlendMode(made, SDL_BlendMode.SDL_BLENDMODE_NONE);
        return made;
    }

    /// <summary>The next frame loads it anew.</summary>
    public void Dispose()
    {
        if (texture != null) SDL_DestroyTexture(texture);
        texture = null;
    }
}
