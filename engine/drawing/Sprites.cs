using System.Numerics;

namespace Engine;

/// <summary>
/// All sprites, by shelf ("gui_atlas") and name. The tables of all textures are read at the first question,
/// the pixels of one when something on it is first asked for.
/// </summary>
public static class Sprites
{
    private static readonly Dictionary<string, Dictionary<string, Sprite>> shelves = [];
    private static readonly Dictionary<string, string> files = [];
    private static readonly Dictionary<string, Task<(Picture, AtlasEntry[])>> loading = [];
    private static readonly Dictionary<Texture, Sprite> whites = [];
    private static readonly Dictionary<(string, string), Sprite[]> sequences = [];
    private static readonly Lock reading = new();
    private static bool isListed;

    /// <summary>Where the baked files lie.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>None when the shelf has no such sprite, since callers have fallbacks. A missing shelf throws every time.</summary>
    public static Sprite? Get(string shelf, string name) => Shelf(shelf).GetValueOrDefault(name);

    /// <summary>The frames "name_0", "name_1" and so on: one list for all who ask.</summary>
    public static Sprite[] Frames(string shelf, string name)
    {
        if (sequences.TryGetValue((shelf, name), out var known)) return known;
        var all = Shelf(shelf);
        var frames = new List<Sprite>();
        while (all.TryGetValue($"{name}_{frames.Count}", out var frame)) frames.Add(frame);
        return sequences[(shelf, name)] = [.. frames];
    }

    public static bool HasShelf(string shelf)
    {
        if (shelves.ContainsKey(shelf)) return true;
        lock (reading)
        {
            List();
            return files.ContainsKey(shelf);
        }
    }

    /// <summary>A white pixel beside the interface's pictures.</summary>
    public static Sprite Fill(string shelf) => whites[Shelf(shelf).Values.First().Texture];

    /// <summary>Reads a texture in the background for whoever needs it soon. May itself be called there.</summary>
    public static void Preload(string shelf)
    {
        lock (reading)
        {
            List();
            if (!shelves.ContainsKey(shelf) && files.TryGetValue(shelf, out var file)) Reading(file);
        }
    }

    /// <summary>Puts sprites on their shelves.</summary>
    public static void Add(Texture texture, IEnumerable<AtlasEntry> entries)
    {
        sequences.Clear();
        foreach (var entry in entries)
        {
            var sprite = new Sprite
            {
                Name = entry.Name, Shelf = entry.Shelf, Texture = texture,
                Left = entry.X, Top = entry.Y, Width = entry.Width, Height = entry.Height,
                Pivot = new Vector2(entry.PivotX / entry.Width, 1 - entry.PivotY / entry.Height),
                Border = entry.Border, IsTiled = entry.Tiled,
            };
            if (entry.Name == AtlasFile.White) whites[texture] = sprite;
            if (entry.Shelf == "") continue;
            if (!shelves.TryGetValue(entry.Shelf, out var shelf)) shelves[entry.Shelf] = shelf = [];
            shelf[entry.Name] = sprite;
        }
    }

    private static Dictionary<string, Sprite> Shelf(string name)
    {
        if (shelves.TryGetValue(name, out var shelf)) return shelf;
        lock (reading)
        {
            List();
            if (!files.TryGetValue(name, out var file)) throw new KeyNotFoundException($"there is no atlas \"{name}\"");
            var (pixels, entries) = Reading(file).GetAwaiter().GetResult();
            Add(new Texture(pixels.Width, pixels.Height, pixels.Pixels), entries);
            loading.Remove(file);
            return shelves[name];
        }
    }

    private static Task<(Picture, AtlasEntry[])> Reading(string file)
    {
        if (!loading.TryGetValue(file, out var task)) loading[file] = task = Task.Run(() =>
        {
            using var stream = File.OpenRead(file);
            return AtlasFile.Read(stream);
        });
        return task;
    }

    private static void List()
    {
        if (isListed) return;
        isListed = true;
        if (!Directory.Exists(Folder)) return;
        foreach (var file in Directory.GetFiles(Folder, "*" + AtlasFile.Extension))
        {
            using var stream = File.OpenRead(file);
            foreach (var entry in AtlasFile.ReadEntries(stream))
                if (entry.Shelf != "") files[entry.Shelf] = file;
        }
    }
}
