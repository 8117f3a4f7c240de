using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Compares what a test has drawn with a picture that was found good before. When they differ, the new one and the difference are
/// left beside it to look at; whoever finds the new one good renames it.
/// </summary>
public static class ExpectedPicture
{
    /// <summary>By how much a colour channel may differ, out of 255.</summary>
    private const int Tolerance = 8;
    /// <summary>The share of pixels that may differ more.</summary>
    private const double MostDifferent = 0.001;

    /// <summary>The expected picture stands in the folder "pictures" beside the test's source.</summary>
    public static void Check(Picture shown, string name, [CallerFilePath] string test = "")
    {
        string path = Path.Combine(Path.GetDirectoryName(test)!, "pictures", name), shownPath = path + ".new.png", differencePath = path + ".difference.png";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(shownPath);
        File.Delete(differencePath);
        string problem = $"there is no picture {path}.png";
        if (File.Exists(path + ".png"))
        {
            var (difference, count) = Compare(Picture.Load(path + ".png"), shown);
            if (count <= shown.Pixels.Length * MostDifferent) return;
            difference.Save(differencePath);
            problem = $"{count} pixels differ";
        }
        shown.Save(shownPath);
        throw new InvalidOperationException($"\"{name}\" looks different: {problem}; see {shownPath}");
    }

    /// <summary>White where they differ, else black; all of it when their sizes do.</summary>
    internal static (Picture Difference, int Count) Compare(Picture expected, Picture shown)
    {
        var difference = new Picture(shown.Width, shown.Height);
        bool isOtherSize = expected.Width != shown.Width || expected.Height != shown.Height;
        int count = 0;
        for (int i = 0; i < shown.Pixels.Length; i++)
        {
            bool differs = isOtherSize || Differ(expected.Pixels[i], shown.Pixels[i]);
            difference.Pixels[i] = differs ? uint.MaxValue : 0xff000000;
            if (differs) count++;
        }
        return (difference, count);
    }

    private static bool Differ(uint a, uint b)
    {
        for (int shift = 0; shift < 32; shift += 8)
            if (Math.Abs((int)(a >> shift & 255) - (int)(b >> shift & 255)) > Tolerance) return true;
        return false;
    }
}
