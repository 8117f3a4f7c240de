using Engine;
using Vostle;

namespace Tests;

/// <summary>A fight that neither side can win.</summary>
public sealed class StalemateTests : GameFixture
{
    private static StalemateDetector Detector => Objects.Find<StalemateDetector>()!;

    private void GetStuck()
    {
        Scene.fast_travel_ui.GoToFirstMap();
        Assert.True(host.RunUntil(static () => Scene.world.GetCurrentChunk()?.idx.IsHome() == false && HasParty, 20));
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        foreach (var character in Scene.world.characters.Where(static character => character.allegiance == CharacterAllegiance.MONSTER))
            character.instance.hp = character.instance.max_hp = 1L << 50;
        host.Run(30);
    }

    [Fact]
    public void The_way_home_is_shown_to_whoever_gets_no_further()
    {
        Play();
        GetStuck();
        Assert.True(host.RunUntil(static () => Detector.is_stalemated, 20));
        host.Run(1);
        host.Tap("stalemate_reminder");
        host.Run(0.5f);
        Assert.Contains("HOME", Scene.dialogue.active_messages.Single().text.Text);

        host.Tap("home_button");
        Assert.True(host.RunUntil(static () => !Detector.is_stalemated, 10));
        host.Run(1);
        Assert.Null(Objects.FindName("stalemate_reminder"));
        Assert.Empty(Scene.dialogue.active_messages);
    }

    [Fact]
    public void Whoever_knows_the_way_is_left_alone()
    {
        host.Frame();
        Profile.data.num_times_home_button_used = 3;
        Play();
        GetStuck();
        host.Run(20);
        Assert.False(Detector.is_stalemated);
    }
}
