namespace Engine;

/// <summary>
/// The cheapest layout test: while nothing moves, every art pixel of the interface is a block of 2 x 2 screen pixels in one colour.
/// What stands half an art pixel off, or is drawn at an odd size, breaks one.
/// </summary>
public static class CrookedPixels
{
    /// <summary>Screen pixels of an art pixel.</summary>
    private const int Unit = 2;

    /// <summary>Where the first broken block lies, and what is drawn there; none when all are whole.</summary>
    public static string? Find()
    {
        var raster = new Raster();
        Painting.DrawInterface(new Batch(raster), Unit);
        var picture = raster.Target;
        for (int y = 0; y + 1 < picture.Height; y += Unit)
            for (int x = 0; x + 1 < picture.Width; x += Unit)
                if (picture[x, y] != picture[x + 1, y] || picture[x, y] != picture[x, y + 1] || picture[x, y] != picture[x + 1, y + 1])
                    return $"({x / Unit}, {y / Unit}): " + string.Join(", ", Under(new(x, picture.Height - y - Unit, x + Unit, picture.Height - y)));
        return null;
    }

    private static IEnumerable<SceneObject> Under(Clip block) =>
        from canvas in Canvas.InOrder()
        where canvas is { View: not null, UnitPixels: Unit }
        from graphic in canvas.Owner.GetAllInChildren<Graphic>()
        where graphic.IsLive && !Ui.Area(graphic.Owner, canvas.View!, Unit).And(block).IsEmpty
        select graphic.Owner;
}
