using System.Numerics;
using Engine;

namespace Tests;

/// <summary>How everything that is drawn under an object looks: place, size, turn, light, colour, and whether it can be pressed.</summary>
internal sealed class Looks
{
    /// <summary>In pixels: a signpost may bob meanwhile, and a body breathe.</summary>
    private const float shift = 7;
    private const float shade = 0.06f;

    private readonly record struct Look(Vector2 Low, Vector2 High, Vector2 Turn, Vector4 Color, bool IsOpen);

    private readonly Dictionary<string, Look> all = [];

    public Looks(SceneObject root) => Add(root, "", 1, true);

    private void Add(SceneObject x, string path, float alpha, bool is_open)
    {
        if (!x.Active) return;
        if (x.Get<Group>() is { } group) (alpha, is_open) = (alpha * group.Alpha, is_open && group.IsOpen && group.Interactable);
        if (x.Get<Visual>() is { Enabled: true } shown && alpha * shown.Color.A > shade)
        {
            var (low, high) = x.Get<Rectangle>() is { } place ? (place.Min, place.Max) : (Vector2.Zero, new Vector2(0.2f));
            Vector2 corner = ToScreen(x, low), side = ToScreen(x, new(high.X, low.Y)) - corner;
            all[path] = new(corner, ToScreen(x, high), side.Length() > 0 ? Vector2.Normalize(side) : default,
                new(shown.Color.R, shown.Color.G, shown.Color.B, alpha * shown.Color.A), is_open && x.Get<Control>()?.IsInteractable != false);
        }
        for (int i = 0; i < x.Children.Count; i++) Add(x.Children[i], $"{path}/{x.Children[i].Name}[{i}]", alpha, is_open);
    }

    private static Vector2 ToScreen(SceneObject x, Vector2 point) => Ui.ViewOf(x)!.ToScreen(x.Matrix.At(point.X, point.Y));

    public int Count => all.Count;

    /// <summary>What looks otherwise now; "" when nothing does.</summary>
    public string Compare(Looks now)
    {
        var changes = all.Keys.Union(now.all.Keys).Where(path => !all.TryGetValue(path, out var a) || !now.all.TryGetValue(path, out var b) || !IsLike(a, b));
        return string.Join('\n', changes.Take(8).Select(path => $"{path}: {all.GetValueOrDefault(path)} -> {now.all.GetValueOrDefault(path)}"));
    }

    private static bool IsLike(Look a, Look b) => a.IsOpen == b.IsOpen
        && Vector2.Distance(a.Low, b.Low) < shift && Vector2.Distance(a.High, b.High) < shift
        && Vector2.Distance(a.Turn, b.Turn) < shade && Vector4.Distance(a.Color, b.Color) < shade;
}
