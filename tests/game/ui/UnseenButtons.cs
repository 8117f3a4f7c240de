using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Buttons that answer where the player sees nothing of them, such as a row of a list that something covers.</summary>
internal static class UnseenButtons
{
    /// <summary>Screen pixels: between the places that are tried, and how far from one a button must show.</summary>
    private const int step = 16, near = 8;

    public static List<string> Find(Host host)
    {
        var places = Places();
        if (places.Count == 0) return [];
        Picture all = host.Shot(), none = Without(host, places.Keys);
        // Most buttons are found in a single picture without any; the others are looked for one by one.
        return
        [
            .. places.Where(one => one.Value.Count > 1 && !one.Value.Exists(place => Differ(all, none, place, 0)))
                .Where(one => Without(host, [one.Key]) is var rest && !one.Value.Exists(place => Differ(all, rest, place, near)))
                .Select(static one => $"{one.Key.Owner} answers at {one.Value[0]}"),
        ];
    }

    /// <summary>Where each button takes a press.</summary>
    private static Dictionary<Button, List<Vector2>> Places()
    {
        var places = new Dictionary<Button, List<Vector2>>();
        for (int y = step / 2; y < Screen.Height; y += step)
            for (int x = step / 2; x < Screen.Width; x += step)
                if (Ui.Hits(new(x, y)) is [var top, ..] && top.GetInParents<Button>() is { IsInteractable: true } button)
                {
                    if (!places.TryGetValue(button, out var its)) places[button] = its = [];
                    its.Add(new(x, y));
                }
        return places;
    }

    private static Picture Without(Host host, IEnumerable<Button> buttons)
    {
        var drawn = buttons.SelectMany(static one => one.Owner.GetAllInChildren<Visual>()).Distinct().ToList();
        var colors = drawn.ConvertAll(static one => one.Color);
        foreach (var one in drawn) one.Color = Rgba.Clear;
        var picture = host.Shot();
        for (int i = 0; i < drawn.Count; i++) drawn[i].Color = colors[i];
        return picture;
    }

    private static bool Differ(Picture a, Picture b, Vector2 place, int near)
    {
        for (int y = -near; y <= near; y++)
            for (int x = -near; x <= near; x++)
            {
                int column = (int)place.X + x, row = a.Height - 1 - (int)place.Y + y;
                if (a.Holds(column, row) && a[column, row] != b[column, row]) return true;
            }
        return false;
    }
}
