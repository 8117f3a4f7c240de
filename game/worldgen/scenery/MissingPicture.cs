using Engine;

namespace Vostle;

/// <summary>A checked square in place of a missing picture, so that its map can still be entered. Each is logged once.</summary>
internal static class MissingPicture
{
    private const int size = 16;

    private static readonly Dictionary<(string, string), Sprite> stand_ins = [];
    private static readonly Texture checks = new(size, size,
        [.. Enumerable.Range(0, size * size).Select(static i => Picture.Pixel((i / 4 + i / size / 4) % 2 == 0 ? 0xff40c0u : 0x281a2cu))]);

    static MissingPicture() => Host.OnReset(stand_ins.Clear);

    public static Sprite Get(string atlas, string name)
    {
        if (stand_ins.TryGetValue((atlas, name), out var known)) return known;
        Log.Error($"the scenery has no picture \"{atlas}/{name}\"");
        return stand_ins[(atlas, name)] = new() { Shelf = atlas, Name = name, Texture = checks, Width = size, Height = size };
    }
}
