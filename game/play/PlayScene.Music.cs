using Engine;

namespace Vostle;

/// <summary>Every land has its own piece. One that is still in the making leaves the last one playing.</summary>
public sealed partial class PlayScene
{
    private const float fade_time = 4, gain = 0.3f;

    /// <summary>A beaten party walks out of home again at once; only one that stays there hears its piece.</summary>
    private const float rest_time = 6;

    private AudioClip piece, wanted;
    private double wanted_since;

    private void StartMusic(VostleProfileModel profile)
    {
        piece = wanted = interim_clip;
        Objects.Find<BGMusic>()?.FadeIn(piece, fade_time, ChannelNames.bgm, gain);
        world.on_change_chunk += (chunk, _) => (wanted, wanted_since) = (AudioClips.Get(BiomeIDHelpers.ToMusic(chunk.GetBiome())), Clock.RealNow);
        if (EngineUtil.GetAudioPlayer() is not { } player) return;
        player.MuteChannel(ChannelNames.bgm, !profile.data.is_bg_music_enabled);
        player.MuteChannel(ChannelNames.sfx, !profile.data.is_sfx_enabled);
    }

    private void FollowMusic()
    {
        if (wanted == interim_clip && Clock.RealNow - wanted_since < rest_time) return;
        // Something else may play for now, as in the shop.
        if (wanted == piece || !wanted.IsLoaded || Objects.Find<BGMusic>() is not { } music || music.GetNowPlaying() != piece) return;
        piece = wanted;
        music.FadeIn(piece, fade_time, ChannelNames.bgm, gain);
    }
}
