using Engine;
using Vostle;

namespace Tests;

public sealed class MusicTests : GameFixture
{
    /// <summary>Without a sound device no piece is ever made, so this one is lent.</summary>
    [Fact]
    public void A_land_is_heard_as_soon_as_its_piece_is_made()
    {
        Play();
        var music = Objects.Find<BGMusic>()!;
        var city = AudioClips.Get("city");
        Scene.world.SetChunkIdx(new(0, 20, WorldID.REGULAR), 1, false);
        host.Run(0.1f);
        Assert.Equal("home", music.GetNowPlaying()!.Name);
        city.Load(AudioClips.Get("damage_clip").Takes[0]);
        host.Run(0.1f);
        city.Load();
        Assert.Same(city, music.GetNowPlaying());
    }

    [Fact]
    public void Walking_through_home_does_not_stop_the_lands_piece()
    {
        Play();
        Clock.Scale = 0;                                                      // the party stands still
        AudioClip city = AudioClips.Get("city"), home = AudioClips.Get("home");
        city.Load(AudioClips.Get("damage_clip").Takes[0]);
        home.Load(city.Takes[0]);
        string[] heard = [Go(20, 5), Go(0, 3), Go(20, 5), Go(0, 7)];
        city.Load();
        home.Load();
        Assert.Equal(["city", "city", "city", "home"], heard);

        string Go(int distance, float seconds)
        {
            Scene.world.SetChunkIdx(new(0, distance, WorldID.REGULAR), 1, false);
            host.Run(seconds);
            return Objects.Find<BGMusic>()!.GetNowPlaying()!.Name;
        }
    }
}
