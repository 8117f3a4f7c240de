/*
 * Packs the problem's description, the anonymous save and, if there is one, a screenshot with its
 * thumbnail into a zip. QVErrorReporter creates the report and calls Keep, which writes the bytes
 * from Pack into the next numbered file.
 */
using System.IO.Compression;
using Engine;

namespace Vostle;

/// <summary>One archive in the data folder, which the player may send to us. Nothing sends it by itself.</summary>
internal sealed class ProblemReport(string summary, IReadOnlyDictionary<string, string> dimensions, IReadOnlyDictionary<string, string> fields)
{
    private const int most_kept = 10, thumbnail_size = 256;
    private const string counter = "num_problem_reports";

    public readonly string summary = summary;
    public readonly IReadOnlyDictionary<string, string> dimensions = dimensions, fields = fields;

    /// <summary>The oldest makes room. A full disk loses only the report.</summary>
    public void Keep()
    {
        int nth = Prefs.GetInt(counter);
        // The number runs from 0 to 9: after 9 comes (9 + 1) % 10 = 0, and problem_0.zip is
        // replaced. It moves on even if the write fails.
        Prefs.Set(counter, (nth + 1) % most_kept);
        try { Storage.Write($"reports/problem_{nth}.zip", Pack()); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The problem report can't be kept: {e.Message}"); }
    }

    private byte[] Pack()
    {
        using var file = new MemoryStream();
        // Disposing the archive writes the zip's directory, so this block must end before ToArray;
        // leaveOpen keeps the stream usable until then.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            Add("report.json", System.Text.Encoding.UTF8.GetBytes(Json.Write(this)));
            Add("save.json", ProfileJson.WriteBytes(SaveCode.Anonymous(VostleUtil.GetProfile().data)));
            if (Host.Current?.Shot() is { } picture)
            {
                Add("screenshot.png", Png.Write(picture));
                Add("thumbnail.png", Png.Write(Shrink(picture)));
            }

            void Add(string name, byte[] bytes)
            {
                // An archive in Create mode allows one open entry at a time, so each is closed
                // before the next.
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(bytes);
            }
        }
        return file.ToArray();
    }

    private static Picture Shrink(Picture picture)
    {
        // Rounded up so that the longer side fits: 1920 x 1080 gives (1920 + 255) / 256 = 8, hence
        // 240 x 135.
        int step = (Math.Max(picture.Width, picture.Height) + thumbnail_size - 1) / thumbnail_size;
        var small = new Picture(picture.Width / step, picture.Height / step);
        for (int y = 0; y < small.Height; y++)
            for (int x = 0; x < small.Width; x++) small[x, y] = picture[x * step, y * step];
        return small;
    }
}
