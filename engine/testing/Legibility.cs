namespace Engine;

/// <summary>
/// Finds texts that nobody could read: cut off, covered in part, or too much like what is around their letters.
/// Whatever lies wholly behind something else, or is fading, doesn't count; nor what a list cuts at its own edge.
/// </summary>
public static class Legibility
{
    /// <summary>Between letters and what is around them, from 1 for the same colour to 21 for black on white.</summary>
    private const float leastContrast = 3;
    private const uint signalColor = 0xff00ff;

    private static readonly (int Right, int Down)[] sides = [(-1, 0), (1, 0), (0, -1), (0, 1)];
    private static readonly uint nothing = Picture.Pixel(signalColor);

    /// <summary>On everything that stands on a canvas, or only in a part of one.</summary>
    public static IReadOnlyList<string> Find(SceneObject? part = null)
    {
        var screen = new Raster();
        Painting.Draw(new Batch(screen));
        var faults = new List<string>();
        foreach (var canvas in Canvas.InOrder())
            if (canvas.View is { } view && (part == null || Canvas.Above(part) == canvas))
                Walk(part ?? canvas.Owner, label => Judge(label, view, canvas.UnitPixels, screen.Target), faults);
        return faults;
    }

    private static void Walk(SceneObject x, Func<Label, string?> judge, List<string> faults)
    {
        if (!x.Active || x.Group is { Alpha: < 1 }) return;
        if (x.Visual is Label { IsLive: true, Color.A: 1, Text: not "" } label && judge(label) is { } fault && IsInSight(label)) faults.Add($"{x} \"{label.Text}\" {fault}");
        foreach (var child in x.ChildList) Walk(child, judge, faults);
    }

    /// <summary>Something in front of a text can have its colour in the same places. Words may have colours of their own, and a control's tint.</summary>
    private static bool IsInSight(Label label)
    {
        var color = label.Color;
        var (shown, hidden) = (DrawIn(Rgba.Hex(signalColor)), DrawIn(Rgba.Clear));
        label.Color = color;
        return !shown.Pixels.SequenceEqual(hidden.Pixels);

        Picture DrawIn(Rgba other)
        {
            label.Color = other;
            var screen = new Raster();
            Painting.Draw(new Batch(screen));
            return screen.Target;
        }
    }

    private static string? Judge(Label label, Camera view, float unit, Picture screen)
    {
        var letters = Alone(label, view, unit);
        var lists = new ListEdges(label.Owner, view, unit);
        var line = new TextInSight();
        for (int y = 0; y < letters.Height; y++)
        {
            int before = line.All;
            for (int x = 0; x < letters.Width; x++)
                if (letters[x, y] != nothing && !lists.Cut(x, y)) line.Note(letters, lists, screen, x, y);
            if (line.All == 0 || line.All != before) continue;
            if (line.Fault() is { } fault) return fault;
            line = new();
        }
        return line.Fault();
    }

    /// <summary>What the lists around a text hide of it: whatever lies beyond their edges, or below the sill on a cut one.</summary>
    private readonly struct ListEdges
    {
        private readonly Clip inside = new(0, 0, Screen.Width, Screen.Height);
        private readonly List<Clip> sills = [];

        public ListEdges(SceneObject text, Camera view, float unit)
        {
            for (var (x, list) = (text, text.Parent); list != null; (x, list) = (list, list.Parent))
            {
                if (list.Get<ScrollView>()?.Content != x) continue;
                var area = Ui.Area(list, view, unit);
                inside = inside.And(area);
                foreach (var other in list.ChildList)
                    if (other != x && other is { Rect: not null, Visual: { IsLive: true, Color.A: > 0 } } && Ui.Area(other, view, unit) is var sill && sill.Bottom <= area.Bottom)
                        sills.Add(sill);
            }
        }

        /// <summary>Pixels count from the upper left.</summary>
        public bool Cut(int x, int y)
        {
            var pixel = new Clip(x, Screen.Height - y - 1, x + 1, Screen.Height - y);
            if (inside.And(pixel).IsEmpty) return true;
            foreach (var sill in sills)
                if (!sill.And(pixel).IsEmpty) return true;
            return false;
        }
    }

    /// <summary>One line of a text: how much of it is seen, and how it stands out from the pixels around its letters.</summary>
    private struct TextInSight
    {
        private int seen, edges;
        private double own, around;

        public int All { get; private set; }

        public void Note(Picture letters, in ListEdges lists, Picture screen, int x, int y)
        {
            uint face = letters[x, y];
            All++;
            if (screen[x, y] != face) return;
            seen++;
            foreach (var (right, down) in sides)
            {
                if (!letters.Holds(x + right, y + down) || letters[x + right, y + down] != nothing || lists.Cut(x + right, y + down)) continue;
                around += Light(screen[x + right, y + down]);
                own += Light(face);
                edges++;
            }
        }

        public readonly string? Fault()
        {
            // Letters of the same colour in front of it can meet a few of its pixels.
            if (seen == 0) return null;
            if (seen < All) return $"is hidden to {100 - seen * 100 / All} %";
            double contrast = (Math.Max(own, around) / edges + 0.05) / (Math.Min(own, around) / edges + 0.05);
            return contrast < leastContrast ? $"has a contrast of {contrast:0.0}" : null;
        }
    }

    /// <summary>Its letters without rim and shadow.</summary>
    private static Picture Alone(Label label, Camera view, float unit)
    {
        var raster = new Raster();
        var batch = new Batch(raster) { Unit = unit };
        var (ring, shadow) = (label.Ring, label.Shadow);
        (label.Ring, label.Shadow) = (null, null);
        batch.Begin(new(1, 0, 1));
        label.Draw(batch, view.Onto(label.Owner.Matrix), 1);
        batch.End();
        (label.Ring, label.Shadow) = (ring, shadow);
        return raster.Target;
    }

    /// <summary>The relative luminance of a pixel, 0 to 1.</summary>
    private static double Light(uint pixel)
    {
        static double Linear(uint channel)
        {
            double share = channel / 255.0;
            return share <= 0.03928 ? share / 12.92 : Math.Pow((share + 0.055) / 1.055, 2.4);
        }
        return 0.2126 * Linear(pixel & 255) + 0.7152 * Linear(pixel >> 8 & 255) + 0.0722 * Linear(pixel >> 16 & 255);
    }
}
