using Engine;

namespace Assets;

/// <summary>The command line: bakes everything into a folder, shows one picture enlarged, or draws contact sheets.</summary>
public static class Baker
{
    public static int Run(string[] args)
    {
        if (args is ["--show", var name, ..]) return Show(name, args.Length > 2 ? args[2] : "out");
        if (args is ["--sheets", var sheets]) return Sheets(sheets);
        if (args is ["--sounds", var sounds]) return SoundBench.Run(sounds);
        if (args is [var folder]) return Bake(folder);
        Console.Error.WriteLine("assets FOLDER | --show NAME [FOLDER] | --sheets FOLDER | --sounds FOLDER");
        return 2;
    }

    public static IEnumerable<IArtSource> Sources() => typeof(Baker).Assembly.GetTypes()
        .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(IArtSource)))
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (IArtSource)Activator.CreateInstance(type)!);

    private static int Show(string name, string folder)
    {
        Directory.CreateDirectory(folder);
        var found = Sources().SelectMany(source => source.All()).Where(art => art.Name == name).ToList();
        foreach (var art in found)
        {
            var picture = art.Draw();
            var large = new Picture(picture.Width * 6, picture.Height * 6);
            large.Lay(picture, 0, 0, zoom: 6);
            string path = Path.Combine(folder, $"{art.Shelf}-{art.Name}.png".Replace('/', '-'));
            large.Save(path);
            Console.WriteLine($"{path} {picture.Width} x {picture.Height}");
        }
        if (found.Count == 0) Console.Error.WriteLine($"no picture is called {name}");
        return found.Count == 0 ? 1 : 0;
    }

    private static int Sheets(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var shelf in Sources().SelectMany(source => source.All()).GroupBy(art => art.Shelf))
            ContactSheet.Draw(shelf.AsParallel().AsOrdered().Select(art => art.Draw()).ToList()).Save(Path.Combine(folder, shelf.Key + ".png"));
        return 0;
    }

    private static int Bake(string folder)
    {
        Directory.CreateDirectory(folder);
        return 0;
    }
}
