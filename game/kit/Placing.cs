using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Vostle;

/// <summary>
/// Every part of the kit is a component. Those with something inside (buttons, bars) bring their own object, all others get one here.
/// Objects are called after the variable that holds their part, so that tests and tutorials find them.
/// </summary>
public static class Placing
{
    /// <summary>From the parent's upper left corner, y down.</summary>
    public static SceneObject At(this Component part, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.At(x, y, w, h), name);

    public static SceneObject At(this SceneObject x, float left, float top, float w, float h)
    {
        x.Add(Rectangle.At(left, top, w, h));
        return x;
    }

    /// <summary>From a corner or an edge of the parent: 0 left or bottom, 1 right or top. The place is that of the same corner, y up.</summary>
    public static SceneObject From(this Component part, float across, float up, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, new() { AnchorMin = new(across, up), AnchorMax = new(across, up), Pivot = new(across, up), Anchored = new(x, y), SizeOffset = new(w, h) }, name);

    /// <summary>For what grows and shrinks: it does so around its middle, and stays where it is.</summary>
    public static SceneObject AroundMiddle(this SceneObject x)
    {
        var rect = x.Get<Rectangle>()!;
        var middle = new Vector2(0.5f);
        rect.Anchored += (middle - rect.Pivot) * rect.SizeOffset;
        rect.Pivot = middle;
        return x;
    }

    /// <summary>As large as its picture or text, centred in this area.</summary>
    public static SceneObject In(this Component part, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(x + w / 2, -y - h / 2), Fit = Fit.Both }, name);

    /// <summary>Over the whole parent, inset by these edges.</summary>
    public static SceneObject Fill(this Component part, float left = 0, float top = 0, float right = 0, float bottom = 0, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.Fill(left, top, right, bottom), name);

    /// <summary>As large as it is, or as its picture or text; a row, a column or a grid gives it its place.</summary>
    public static SceneObject Free(this Component part, [CallerArgumentExpression(nameof(part))] string name = "") =>
        part.Owner ?? Place(part, new() { Fit = Fit.Both }, name);

    /// <summary>Of this size; a row, a column or a grid gives it its place.</summary>
    public static SceneObject Sized(this Component part, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.At(0, 0, w, h), name);

    /// <summary>What lies outside is cut off.</summary>
    public static Rectangle Clipping(this Rectangle place)
    {
        place.Clips = true;
        return place;
    }

    public static SceneObject Named(this SceneObject x, string name)
    {
        x.Name = name;
        return x;
    }

    public static SceneObject With(this SceneObject x, params ReadOnlySpan<SceneObject?> children)
    {
        foreach (var child in children) x.Add(child);
        return x;
    }

    public static SceneObject Hidden(this SceneObject x)
    {
        x.Active = false;
        return x;
    }

    private static SceneObject Place(Component part, Rectangle place, string name)
    {
        var x = part.Owner ?? new SceneObject { part };
        if (x.Name == "" && IsWord(name)) x.Name = name;
        x.Add(place);
        return x;
    }

    private static bool IsWord(string name) => name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_');
}
