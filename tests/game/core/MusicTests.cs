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
}
