/*
 * Gathers clipped, tinted polygons as vertices and indices and sends them to SDL's renderer in
 * batches. Begin aims at the window's canvas and clears it, both Draw methods pass their corners
 * to Add, and Flush sends what was gathered. One texture field serves the whole batch, so a caller
 * must flush before drawing with another texture. Flush uploads a texture that has no handle yet.
 */
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Hands quads to the graphics card, one call for each run of one texture.</summary>
internal sealed unsafe class CardPainter(SdlWindow window) : IPainter
{
    private const float Shift = Raster.TexelShift;

    private readonly List<Texture> uploaded = [];
    private SDL_Vertex[] vertices = new SDL_Vertex[8192];
    private int[] indices = new int[12288];
    private int vertexCount, indexCount;
    private Texture? texture;

    public void Begin(Rgba background)
    {
        window.Aim();
        SDL_SetRenderDrawColorFloat(window.Renderer, background.R, background.G, background.B, 1);
        SDL_RenderClear(window.Renderer);
    }

    public void Draw(Texture texture, in Quad quad, in Rgba color)
    {
        this.texture = texture;
        float stepU = (quad.U1 - quad.U0) / (quad.Right - quad.Left), stepV = (quad.V1 - quad.V0) / (quad.Bottom - quad.Top);
        // Moves the texture edges along with the clip: a quad from 0 to 10 that spans U 0 to 20
        // has a step of 2, so a ClipLeft of 3 gives u0 = 6. The quad's width and height are
        // divisors and must not be 0.
        float u0 = quad.U0 + (quad.ClipLeft - quad.Left) * stepU, u1 = quad.U0 + (quad.ClipRight - quad.Left) * stepU;
        float v0 = quad.V0 + (quad.ClipTop - quad.Top) * stepV, v1 = quad.V0 + (quad.ClipBottom - quad.Top) * stepV;
        Span<Vector4> corners =
        [
            new(quad.ClipLeft, quad.ClipTop, u0, v0), new(quad.ClipRight, quad.ClipTop, u1, v0),
            new(quad.ClipRight, quad.ClipBottom, u1, v1), new(quad.ClipLeft, quad.ClipBottom, u0, v1),
        ];
        Add(corners, color);
    }

    public void Draw(Sprite sprite, in Affine square, in Clip clip, in Rgba color)
    {
        texture = sprite.Texture;
        // Each cut adds at most one corner to a convex shape, so four corners and four cuts need
        // no more than 8. The cuts swap the two buffers, and the fourth ends in corners.
        Span<Vector4> corners = stackalloc Vector4[8], spare = stackalloc Vector4[8];
        for (int i = 0; i < 4; i++)
        {
            // Goes round from (0, 1) over (1, 1) and (1, 0) to (0, 0). Y points up until the cuts
            // are done, but texture rows run down, so y = 1 takes the sprite's Top.
            int x = i is 1 or 2 ? 1 : 0, y = i < 2 ? 1 : 0;
            var at = square.At(x, y);
            corners[i] = new(at.X, at.Y, sprite.Left + x * sprite.Width, sprite.Top + (1 - y) * sprite.Height);
        }
        int count = Cut(corners[..4], spare, new(1, 0, clip.Left));
        count = Cut(spare[..count], corners, new(-1, 0, -clip.Right));
        count = Cut(corners[..count], spare, new(0, 1, clip.Bottom));
        count = Cut(spare[..count], corners, new(0, -1, -clip.Top));
        for (int i = 0; i < count; i++) corners[i].Y = Screen.Height - corners[i].Y;
        if (count >= 3) Add(corners[..count], color);
    }

    /// <summary>Keeps the part of a polygon on one side of a line: where x * edge.X + y * edge.Y is at least edge.Z.</summary>
    private static int Cut(ReadOnlySpan<Vector4> polygon, Span<Vector4> result, Vector3 edge)
    {
        int count = 0;
        for (int i = 0; i < polygon.Length; i++)
        {
            Vector4 a = polygon[i], b = polygon[(i + 1) % polygon.Length];
            float insideA = a.X * edge.X + a.Y * edge.Y - edge.Z, insideB = b.X * edge.X + b.Y * edge.Y - edge.Z;
            if (insideA >= 0) result[count++] = a;
            // A side that crosses the line gets a corner there, its texture place mixed alike.
            // With x at least 10, a side from x = 4 to 16 has distances -6 and 6, and -6 / -12 =
            // 0.5 gives x = 10.
            if (insideA >= 0 != insideB >= 0) result[count++] = Vector4.Lerp(a, b, insideA / (insideA - insideB));
        }
        return count;
    }

    private void Add(ReadOnlySpan<Vector4> corners, in Rgba color)
    {
        if (vertexCount + corners.Length > vertices.Length) Array.Resize(ref vertices, vertices.Length * 2);
        if (indexCount + corners.Length * 3 > indices.Length) Array.Resize(ref indices, indices.Length * 2);
        // Fans out from the first corner: four corners give triangles 0, 1, 2 and 0, 2, 3. The
        // indices come before the vertices because vertexCount must still point at the shape's
        // first one.
        for (int i = 2; i < corners.Length; i++)
        {
            indices[indexCount++] = vertexCount;
            indices[indexCount++] = vertexCount + i - 1;
            indices[indexCount++] = vertexCount + i;
        }
        var tint = new SDL_FColor { r = color.R, g = color.G, b = color.B, a = color.A };
        foreach (var corner in corners)
        {
            ref var vertex = ref vertices[vertexCount++];
            vertex.position = new() { x = corner.X, y = corner.Y };
            vertex.tex_coord = new() { x = (corner.Z + Shift) / texture!.Width, y = (corner.W + Shift) / texture.Height };
            vertex.color = tint;
        }
    }

    public void Flush()
    {
        if (vertexCount == 0 || texture == null) return;
        if (texture.Handle == 0) Upload(texture);
        fixed (SDL_Vertex* v = vertices)
        fixed (int* i = indices)
            SDL_RenderGeometry(window.Renderer, (SDL_Texture*)texture.Handle, v, vertexCount, i, indexCount);
        vertexCount = indexCount = 0;
    }

    private void Upload(Texture texture)
    {
        // The surface only borrows the pixels, so they stay pinned until the texture has its own
        // copy.
        fixed (uint* pixels = texture.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(texture.Width, texture.Height, SDL_PIXELFORMAT_RGBA32, (nint)pixels, texture.Width * 4);
            var handle = SDL_CreateTextureFromSurface(window.Renderer, surface);
            SDL_DestroySurface(surface);
            SDL_SetTextureScaleMode(handle, SDL_ScaleMode.SDL_SCALEMODE_NEAREST);
            SDL_SetTextureBlendMode(handle, SDL_BlendMode.SDL_BLENDMODE_BLEND);
            texture.Handle = (nint)handle;
        }
        uploaded.Add(texture);
    }

    /// <summary>Reads back the picture that was drawn last.</summary>
    public Picture Read()
    {
        window.Aim();
        var picture = new Picture(Screen.Width, Screen.Height);
        var read = SDL_RenderReadPixels(window.Renderer, null);
        var surface = SDL_ConvertSurface(read, SDL_PIXELFORMAT_RGBA32);
        SDL_DestroySurface(read);
        // Goes row by row because the surface's pitch may be longer than a row of the picture.
        for (int y = 0; y < picture.Height; y++)
            new ReadOnlySpan<uint>((byte*)surface->pixels + y * surface->pitch, picture.Width).CopyTo(picture.Pixels.AsSpan(y * picture.Width));
        SDL_DestroySurface(surface);
        return picture;
    }

    /// <summary>Textures outlive the graphics card's copies: whoever draws next uploads them anew.</summary>
    public void Release()
    {
        // The handles belong to the window's renderer, so this has to run before that is
        // destroyed.
        foreach (var texture in uploaded)
        {
            SDL_DestroyTexture((SDL_Texture*)texture.Handle);
            texture.Handle = 0;
        }
        uploaded.Clear();
    }
}
