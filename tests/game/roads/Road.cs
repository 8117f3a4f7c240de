using Engine;
using Vostle;

namespace Tests;

/// <summary>
/// A piece of a player's life, with a real finger on real buttons. With a folder in VOSTLE_PICTURES, every station leaves a picture there.
/// </summary>
public abstract class Road : GameFixture
{
    private static readonly string? folder = Environment.GetEnvironmentVariable("VOSTLE_PICTURES");

    protected const int finger = 0;

    private int stations;

    /// <summary>Before the names of its pictures.</summary>
    protected string title;

    protected Road()
    {
        host.Pointer = finger;
        title = GetType().Name;
    }

    protected static WorldChunk Map => Scene.world.GetCurrentChunk()!;

    protected void Station(string name)
    {
        if (folder == null) return;
        Directory.CreateDirectory(folder);
        host.Shot().Save(Path.Combine(folder, $"{title} {++stations:00} {name}.png"));
    }

    protected void Reach(string station, Func<bool> test, float seconds)
    {
        Assert.True(host.RunUntil(test, seconds, 1 / 30f), station);
        Station(station);
    }

    private static bool IsVisible(SceneObject? x) => x == null || x.Get<Group>() is not { Alpha: < 0.1f } && IsVisible(x.Parent);

    /// <summary>Fails when the button can't be pressed, as a player's finger would.</summary>
    protected void Press(Button button, float seconds = 0.5f)
    {
        Assert.True(button.Exists() && button.IsLive && button.IsInteractable && IsVisible(button.Owner), $"{button.Owner.Name} can't be pressed");
        host.Tap(button.Owner);
        host.Run(seconds);
    }

    /// <summary>Nobody is kept from playing by what the shop has to say.</summary>
    protected void CloseOffers()
    {
        for (int i = 0; i < 5 && Objects.Find<HouseAdOverlay>() != null; i++)
        {
            host.Key(Key.Escape);
            host.Run(1);
        }
    }

    /// <summary>A tap ends what is said.</summary>
    protected void Listen()
    {
        while (Scene.dialogue.active_messages is [.., var message])
        {
            host.Tap(message.Owner);
            host.Run(0.5f);
        }
    }
}
