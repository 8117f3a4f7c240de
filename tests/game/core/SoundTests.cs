/*
 * Checks that an AudioPlayer refuses a clip repeated too soon or on a muted channel, and keeps no
 * source for it after its end.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class SoundTests : HostFixture
{
    [Fact]
    public void The_same_sound_starts_once_in_a_sixteenth_of_a_second()
    {
        var player = Templates.Place(new SceneObject("player") { new AudioPlayer() }).Get<AudioPlayer>()!;
        var clip = AudioClips.Get("damage_clip");
        Assert.NotNull(player.Play(clip));
        Assert.Null(player.Play(clip));
        Assert.NotNull(player.Play(AudioClips.Get("gold_sfx")));
        host.Run(0.1f);
        Assert.NotNull(player.Play(clip));
        player.MuteChannel(ChannelNames.sfx, true);
        // A sixteenth is 0.0625 seconds, so after 0.1 only the muting can be the reason for the
        // refusal.
        host.Run(0.1f);
        Assert.Null(player.Play(clip));
        player.MuteChannel(ChannelNames.sfx, false);
        host.Run(5);
        Assert.Empty(player.GetSourcesPlayingClip(clip));
    }
}
