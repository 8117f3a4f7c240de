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
    /// <summary>Places a part by its distance from the parent's upper left corner, y down.</summary>
    public static SceneObject At(this Component part, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.At(x, y, w, h), name);

    public static SceneObject At(this SceneObject x, float left, float top, float w, float h)
    {
        x.Add(Rectangle.At(left, top, w, h));
        return x;
    }

    /// <summary>
    /// Places a corner or the middle of an edge of a part by its distance from the same point of the parent, y up. <paramref name="across"/> goes
    /// from 0, the left, to 1, <paramref name="up"/> from 0, the bottom, to 1.
    /// </summary>
    public static SceneObject From(
        this Component part, float across, float up, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "")
    {
        var point = new Vector2(across, up);
        return Place(part, new() { AnchorMin = point, AnchorMax = point, Pivot = point, Anchored = new(x, y), SizeOffset = new(w, h) }, name);
    }

    /// <summary>Moves the pivot of something that grows and shrinks into its middle, and leaves it where it is.</summary>
    public static SceneObject AroundMiddle(this SceneObject x)
    {
        var rect = x.Get<Rectangle>()!;
        var middle = new Vector2(0.5f);
        rect.Anchored += (middle - rect.Pivot) * rect.SizeOffset;
        rect.Pivot = middle;
        return x;
    }

    /// <summary>Centres a part in an area. It is as large as its picture or text.</summary>
    public static SceneObject In(this Component part, float x, float y, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(x + w / 2, -y - h / 2), Fit = Fit.Both }, name);

    /// <summary>Spreads a part over its parent, inset by these distances.</summary>
    public static SceneObject Fill(
        this Component part, float left = 0, float top = 0, float right = 0, float bottom = 0, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.Fill(left, top, right, bottom), name);

    /// <summary>Gives a part an object that a row, a column or a grid places. It is as large as its picture or text, unless it was made with a size.</summary>
    public static SceneObject Free(this Component part, [CallerArgumentExpression(nameof(part))] string name = "") =>
        part.Owner ?? Place(part, new() { Fit = Fit.Both }, name);

    /// <summary>Gives a part an object of this size that a row, a column or a grid places.</summary>
    public static SceneObject Sized(this Component part, float w, float h, [CallerArgumentExpression(nameof(part))] string name = "") =>
        Place(part, Rectangle.At(0, 0, w, h), name);

    /// <summary>Cuts off what lies outside the rectangle.</summary>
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
