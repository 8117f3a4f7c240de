using Engine;
using Vostle;

namespace Tests;

/// <summary>A new player's game, from its very start.</summary>
public abstract class GameFixture : IDisposable
{
    protected Host host;

    protected GameFixture((int, int)? size = null)
    {
        host = Host.Headless(size: size);
        Game.Open();
    }

    protected static PlayScene Scene => VostleUtil.GetPlayScene()!;

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected static bool HasParty => VostleUtil.GetPlayScene() is { is_spawning: false, is_respawning: false, is_changing: false } scene && scene.GetPlayerParty()?.GetLeader() != null;

    protected void Play(float seconds = 0)
    {
        Assert.True(host.RunUntil(() => HasParty, 10));
        host.Run(seconds);
    }

    /// <summary>Only a new player's party sets out by itself, and only a new player's captures join it.</summary>
    protected void PlayAtHome(bool captures_join = false)
    {
        host.Frame();
        Profile.data.furthest_map_reached_idx = new(0, 3, WorldID.REGULAR);
        Play();
        if (captures_join) return;
        Objects.Destroy(Objects.Find<OnboardingHelper>());
        host.Frame();
    }

    public void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }
}
