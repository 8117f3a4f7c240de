/*
 * Times the inventory screen of a profile to which 2,000 monsters were added: opening, scrolling
 * and sorting, each with the frame that follows. Setup waits for the game, fills the profile and
 * calls Open once, because Scroll and Sort work on the screen that Open last stored.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>The collection of a player with 2,000 monsters, while the party fights on: each of these has one frame, 16 ms.</summary>
[Measured]
public class LargeCollectionBench
{
    private Host host = null!;
    private Inventory screen = null!;
    private float speed = -6000;

    private static WorkArea WorkArea => Objects.Find<WorkArea>()!;

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless();
        ReadyPlayer.Open();
        host.RunUntil(static () => VostleUtil.GetPlayScene()?.GetPlayerParty()?.GetLeader() != null && Objects.FindName("preloader_root") == null);
        var profile = VostleUtil.GetProfile();
        var kinds = CharacterDefStore.GetAll().Values.Where(static kind => !kind.is_boss).ToArray();
        // The fixed seed gives each run the same collection, so timings stay comparable.
        var random = new SeededRandom(7);
        // The last number runs from 1 to 200 and starts again: i = 199 gives 200, i = 200 gives 1.
        for (int i = 0; i < 2000; i++)
            profile.AddCharacterToInventory(profile.CreateCharacter(kinds[i % kinds.Length], is_clean: false, 1 + i % 200, random), CharacterSourcesAndSinks.DROP, ignore_limit: true);
        Open();
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    [Benchmark]
    public void Open()
    {
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        screen = Objects.Find<Inventory>()!;
    }

    /// <summary>Thrown along: about three new rows a frame.</summary>
    [Benchmark]
    public void Scroll()
    {
        // Turns round within 1% of either end, so the list keeps moving however many calls are
        // measured.
        if (screen.view.NormalizedPosition.Y is <= 0.01f or >= 0.99f) speed = -speed;
        screen.view.Velocity = new(0, speed);
        host.Frame();
    }

    [Benchmark]
    public void Sort()
    {
        screen.sort_button.OnClick.Raise();
        host.Frame();
    }
}
