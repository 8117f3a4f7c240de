using System.Diagnostics;
using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>The whole program without a window, from its start to its end, as players have it.</summary>
[Measured]
public class ProgramBench
{
    private readonly string folder = Directory.CreateTempSubdirectory("vostle-").FullName;

    [GlobalCleanup] public void Clean() => Directory.Delete(folder, recursive: true);

    /// <summary>At most half a second. That is more than a player waits for: it also makes a first party, writes the picture to a file and saves the game.</summary>
    [Benchmark] public void FirstPicture() => Run("start", "--seconds", "0.01", "--shots", folder);

    /// <summary>The first hour of a new game as fast as it goes: what is new comes up all the time, and code runs for the first time.</summary>
    [Benchmark]
    public void FirstHour()
    {
        string data = Path.Combine(folder, "hour");
        if (Directory.Exists(data)) Directory.Delete(data, recursive: true);
        Run("hour", "--fast", "--seconds", "3600", "--seed", "1", "--date", "2026-01-10T12:00:00Z");
    }

    private void Run(string data, params string[] options)
    {
        // What lies beside this program isn't compiled beforehand.
        string program = Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("tests", "bench"), "desktop"), "vostle.dll");
        using var game = Process.Start("dotnet", [program, "--headless", "--data", Path.Combine(folder, data), .. options]);
        game.WaitForExit();
        if (game.ExitCode != 0) throw new InvalidOperationException("the game has logged an error");
    }
}
