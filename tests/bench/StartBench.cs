using System.Diagnostics;
using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>
/// From the start of the program to its end after one picture, without a window: at most half a second. That is more than a player
/// waits for: it also makes a first party, writes the picture to a file and saves the game.
/// </summary>
[Measured]
public class StartBench
{
    private readonly string folder = Directory.CreateTempSubdirectory("vostle-").FullName;

    [GlobalCleanup] public void Clean() => Directory.Delete(folder, recursive: true);

    [Benchmark]
    public void FirstPicture()
    {
        // As players have it: what lies beside this program isn't compiled beforehand.
        string program = Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("tests", "bench"), "desktop"), "vostle.dll");
        using var game = Process.Start("dotnet", [program, "--headless", "--seconds", "0.01", "--data", folder, "--shots", folder]);
        game.WaitForExit();
        if (game.ExitCode != 0) throw new InvalidOperationException("the game has logged an error");
    }
}
