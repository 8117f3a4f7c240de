/*
 * Turns the command line into one of four jobs and returns the exit code. Picture and file sources
 * are found by reflection, and each hands out delegates, so nothing is drawn until a job calls
 * them. Baking makes the complete content of its files in memory, writes only what differs from
 * the folder, removes the rest and finally leaves a stamp. The stamp lets the next run of the same
 * build stop at once.
 */
using Engine;

namespace Assets;

/// <summary>The command line: bakes everything into a folder, shows one picture enlarged, or draws contact sheets.</summary>
public static class Baker
{
    /// <summary>
    /// Lies in the baked folder and holds the id of the build that filled it.
    /// </summary>
    private const string Stamp = "baked.stamp";

    /// <summary>
    /// An option without its value, such as "--sheets" alone, fails the folder pattern because of
    /// its dash, so it ends at the usage line with 2 and is not baked into a folder of that name.
    /// </summary>
    public static int Run(string[] args)
    {
        if (args is ["--show", var name, ..]) return Show(name, args.Length > 2 ? args[2] : "out");
        if (args is ["--sheets", var sheets]) return Sheets(sheets);
        if (args is ["--sounds", var sounds]) return SoundBench.Run(sounds);
        if (args is [var folder] && !folder.StartsWith('-')) return Bake(folder);
        Console.Error.WriteLine("assets FOLDER | --show NAME [FOLDER] | --sheets FOLDER | --sounds FOLDER");
        return 2;
    }

    public static IEnumerable<IArtSource> Sources() => All<IArtSource>();

    /// <summary>
    /// Makes new instances on each enumeration, so an implementing class needs a public constructor
    /// without parameters. Sorting by name keeps the order independent of how reflection lists the
    /// types.
    /// </summary>
    private static IEnumerable<T> All<T>() => typeof(Baker).Assembly.GetTypes()
        .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(T)))
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (T)Activator.CreateInstance(type)!);

    private static int Show(string name, string folder)
    {
        Directory.CreateDirectory(folder);
        // One name may stand on several shelves, so each match is written, with its shelf in the
        // file name. The list is complete before drawing because its count decides the exit code.
        var found = Sources().SelectMany(source => source.All()).Where(art => Plain(art.Name) == Plain(name)).ToList();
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

    /// <summary>"TRex", as its recipe is called, finds "t_rex".</summary>
    private static string Plain(string name) => name.Replace("_", "").ToLowerInvariant();

    private static int Sheets(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var source in Sources())
            foreach (var shelf in source.All().GroupBy(art => (art.Shelf, art.IsVariant)))
            {
                // Drawing runs in parallel, but AsOrdered keeps the pictures in the order in which
                // their source yields them.
                var pictures = shelf.AsParallel().AsOrdered().Select(art => (art.Name, art.Draw())).ToList();
                // The source's class name is in the file name, or two sources that fill the same
                // shelf would overwrite each other's sheet.
                ContactSheet.Draw(pictures).Save(Path.Combine(folder, $"{shelf.Key.Shelf}-{source.GetType().Name}{(shelf.Key.IsVariant ? "-variants" : "")}.png"));
            }
        return 0;
    }

    /// <summary>Draws nothing when this very program has filled the folder before.</summary>
    private static int Bake(string folder)
    {
        // The module's version id identifies the build, so changed drawing code or embedded text
        // no longer matches an old stamp.
        string stamp = Path.Combine(folder, Stamp), program = typeof(Baker).Module.ModuleVersionId.ToString();
        if (File.Exists(stamp) && File.ReadAllText(stamp) == program) return 0;
        Directory.CreateDirectory(folder);
        // Goes before anything is written: a run that breaks off leaves no stamp, and the next one
        // bakes again.
        File.Delete(stamp);

        var files = new HashSet<string> { stamp };
        // Both lists are finished before the first write, so a picture that fails to draw leaves
        // the earlier files as they were.
        foreach (var (path, content) in Textures().Concat(OtherFiles()))
        {
            string full = Path.Combine(folder, path);
            if (!files.Add(full)) throw new InvalidOperationException($"two files are called {path}");
            Directory.CreateDirectory(Path.GetDirectoryName(full)!);
            if (!File.Exists(full) || !File.ReadAllBytes(full).AsSpan().SequenceEqual(content)) File.WriteAllBytes(full, content);
        }
        // Deletes whatever this run did not produce, subfolders included, so the folder must hold
        // nothing else worth keeping.
        foreach (string old in Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Where(file => !files.Contains(file))) File.Delete(old);
        File.WriteAllText(stamp, program);
        return 0;
    }

    private static List<(string Path, byte[] Content)> Textures()
    {
        var all = Sources().SelectMany(source => source.All().Select(art => (source.Texture, Art: art))).ToList();
        // Shelf and name together are the key, checked across all sources; the same name on two
        // shelves is allowed.
        if (all.GroupBy(one => (one.Art.Shelf, one.Art.Name)).FirstOrDefault(same => same.Count() > 1) is { Key: var twice })
            throw new InvalidOperationException($"two pictures are called {twice.Shelf}/{twice.Name}");
        // A texture may hold many shelves, but a shelf must lie in one texture.
        if (all.GroupBy(one => one.Art.Shelf).FirstOrDefault(shelf => shelf.DistinctBy(one => one.Texture).Count() > 1) is { Key: var torn })
            throw new InvalidOperationException($"the shelf {torn} is spread over several textures");
        // Pictures are drawn in parallel and reach their group in no fixed order; TextureBaker
        // sorts them, which keeps its output the same.
        return [.. all.AsParallel().WithMergeOptions(ParallelMergeOptions.FullyBuffered)
            .Select(one => (one.Texture, one.Art, Picture: Draw(one.Art)))
            .GroupBy(one => one.Texture, one => (one.Art, one.Picture))
            .Select(texture => (texture.Key + AtlasFile.Extension, TextureBaker.Make([.. texture])))];
    }

    /// <summary>
    /// Adds shelf and name to a failure, which otherwise would not tell which of the parallel
    /// drawings broke.
    /// </summary>
    private static Picture Draw(Art art)
    {
        try { return art.Draw(); }
        catch (Exception problem) { throw new InvalidOperationException($"{art.Shelf}/{art.Name} could not be drawn", problem); }
    }

    /// <summary>
    /// The sources are listed one after the other, but Make runs in parallel, so these delegates
    /// must not change shared state.
    /// </summary>
    private static List<(string Path, byte[] Content)> OtherFiles() =>
        [.. All<IFileSource>().SelectMany(source => source.Files()).AsParallel().Select(file => (file.Path, file.Make()))];
}
