/*
 * Walks the object tree and hands what is visible to a Batch. The world comes first: renderers
 * outside canvases are collected, sorted by a packed key and drawn through the main camera.
 * Canvases follow in tree order, parents before their children, and Wipe is drawn last; Batch.End
 * then flushes what is still collected. The static arrays are reused from frame to frame, so two
 * frames must not be drawn at once.
 */
namespace Engine;

/// <summary>Draws one frame: the world in its order, then the canvases by number.</summary>
internal static class Painting
{
    /// <summary>
    /// Runs parallel to the keys in order: both grow together and are sorted as pairs.
    /// </summary>
    private static SpriteRenderer[] sorted = new SpriteRenderer[256];
    private static long[] order = new long[256];

    public static void Draw(Batch batch)
    {
        var camera = Camera.Main;
        batch.Begin(camera is { IsLive: true } ? camera.Background : Rgba.Black);
        if (camera is { IsLive: true }) DrawWorld(batch, camera);
        DrawCanvases(batch);
        Wipe.Draw(batch);
        batch.End();
    }

    private static void DrawWorld(Batch batch, Camera camera)
    {
        int count = 0;
        foreach (var root in Objects.RootList) Collect(root, ref count);
        Array.Sort(order, sorted, 0, count);
        for (int i = 0; i < count; i++) sorted[i].Draw(batch, camera.Onto(sorted[i].Owner.Matrix), 1);
        // Drops the references, so that the array doesn't keep destroyed renderers alive.
        Array.Clear(sorted, 0, count);
    }

    private static void Collect(SceneObject x, ref int count)
    {
        // Skips the whole subtree; what is under a canvas is left to DrawCanvases.
        if (!x.Active || x.Canvas != null) return;
        if (x.Visual is SpriteRenderer { IsLive: true } renderer)
        {
            if (count == sorted.Length)
            {
                Array.Resize(ref sorted, count * 2);
                Array.Resize(ref order, count * 2);
            }
            // The count fills the key's lowest 20 bits: Array.Sort isn't stable, and this keeps
            // equal renderers in tree order.
            order[count] = Key(renderer, count);
            sorted[count++] = renderer;
        }
        for (int i = 0; i < x.ChildList.Count; i++) Collect(x.ChildList[i], ref count);
    }

    /// <summary>Layer, order number, z (larger behind), place in the tree.</summary>
    private static long Key(SpriteRenderer x, int place) =>
        (long)x.Layer << 60 | (long)(ushort)(x.Order + 32768) << 44 | (long)Math.Clamp(8_000_000 - x.Owner.Z * 1000, 0, 16_000_000) << 20 | (uint)place;

    /// <summary>Only the canvases of one scale, on black.</summary>
    public static void DrawInterface(Batch batch, float unitPixels)
    {
        batch.Begin(Rgba.Black);
        DrawCanvases(batch, unitPixels);
        batch.End();
    }

    private static void DrawCanvases(Batch batch, float? unitPixels = null)
    {
        foreach (var canvas in Canvas.InOrder())
        {
            // Without a given scale the canvas is compared with its own, which lets it pass.
            if (canvas.View is not { } view || canvas.UnitPixels != (unitPixels ?? canvas.UnitPixels)) continue;
            batch.Unit = canvas.UnitPixels;
            DrawTree(batch, view, canvas.Owner, 1);
        }
    }

    private static void DrawTree(Batch batch, Camera view, SceneObject x, float alpha)
    {
        if (!x.Active) return;
        // Alpha multiplies on the way down: 0.5 inside 0.5 gives 0.25.
        if (x.Group != null) alpha *= x.Group.Alpha;
        if (alpha <= 0) return;
        if (x.Visual is { IsLive: true } visual) visual.Draw(batch, view.Onto(x.Matrix), alpha);
        if (x.ChildList.Count == 0) return;
        var clip = batch.Clip;
        // Narrows the clip for the children only, as the object itself is already drawn; it is put
        // back below for the siblings.
        if (x.Rect is { Clips: true }) batch.Clip = clip.And(Ui.Area(x, view, batch.Unit));
        if (!batch.Clip.IsEmpty)
            for (int i = 0; i < x.ChildList.Count; i++) DrawTree(batch, view, x.ChildList[i], alpha);
        batch.Clip = clip;
    }
}
