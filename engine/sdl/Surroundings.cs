using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A seamless tile beside the game, where the window is wider than its picture.</summary>
internal sealed unsafe class Surroundings(Picture tile) : IDisposable
{
    /// <summary>Screen pixels. Bars that are narrower stay plain.</summary>
    private const float least = 24;
    /// <summary>Art pixels of the dark edge around the game.</summary>
    private const int edge = 2;
    /// <summary>Screen pixels of an art pixel.</summary>
    private const float pixel = 2;

    private SDL_Texture* texture;

    public void Show(SDL_Renderer* renderer, SDL_FRect view, int width)
    {
        if (view.x < least) return;
        if (texture == null) texture = Load(renderer);
        float scale = MathF.Max(1, MathF.Round(pixel * view.h / Screen.Height)), foot = view.y + view.h + view.y;
        Tile(renderer, new() { x = 0, y = 0, w = view.x, h = foot }, scale, -1);
        Tile(renderer, new() { x = view.x + view.w, y = 0, w = width - view.x - view.w, h = foot }, scale, 1);
        // The game lies in front of it.
        var shade = new SDL_FRect { x = view.x - edge * scale, y = 0, w = view.w + 2 * edge * scale, h = foot };
        SDL_SetRenderDrawColor(renderer, 0x10, 0x08, 0x14, 255);
        SDL_RenderFillRect(renderer, &shade);
    }

    /// <summary>From the game outwards, so that both sides begin alike.</summary>
    private void Tile(SDL_Renderer* renderer, SDL_FRect bar, float scale, int direction)
    {
        float w = tile.Width * scale;
        for (float done = 0; done < bar.w; done += w)
        {
            var to = new SDL_FRect { x = direction > 0 ? bar.x + done : bar.x + bar.w - done - w, y = 0, w = w, h = tile.Height * scale };
            SDL_RenderTexture(renderer, texture, null, &to);
        }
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
