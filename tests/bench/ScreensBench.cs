using BenchmarkDotNet.Attributes;
using Desktop;
using Engine;
using Vostle;

namespace Bench;

/// <summary>The running game, and a screen full of widgets. A step without drawing may take 0.02 ms, the play screen with it 1 ms.</summary>
[Measured]
public class ScreensBench
{
    private const float Step = 1 / 30f;

    private readonly Walker walker = new();
    private Host host = null!;

    [Params(false, true)]
    public bool IsDrawn { get; set; }

    [GlobalSetup(Target = nameof(Play))]
    public void OpenGame()
    {
        host = Host.Headless(draw: IsDrawn);
        ReadyPlayer.Open();
        host.Run(60, Step);
    }

    [GlobalSetup(Target = nameof(Widgets))]
    public void OpenWidgets()
    {
        host = Host.Headless(draw: IsDrawn);
        Game.Prepare();
        new WidgetsBench().Open();
        host.Run(1);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    /// <summary>Walks, fights, finds things.</summary>
    [Benchmark]
    public void Play()
    {
        host.Frame(Step);
        walker.Step();
    }

    [Benchmark] public void Widgets() => host.Frame(Step);
}
