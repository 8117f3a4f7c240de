using Engine;

namespace Vostle;

/// <summary>The music of each land. While a piece is still being made, the last one goes on.</summary>
public sealed partial class PlayScene
{
    /// <summary>Seconds in which one piece fades into the next.</summary>
    private const float fade_time = 4;
    private const float gain = 0.3f;

    /// <summary>Seconds at home before its music begins: a beaten party is often sent out again at once.</summary>
    private const float rest_time = 6;

    private AudioClip piece, wanted;
    private double wanted_since;

    public BGMusic music;

    private void StartMusic(VostleProfileModel profile)
    {
        piece = wanted = interim_clip;
        music.FadeIn(piece, fade_time, ChannelNames.bgm, gain);
        world.on_change_chunk += (chunk, _) => (wanted, wanted_since) = (AudioClips.Get(BiomeIDHelpers.ToMusic(chunk.GetBiome())), Clock.RealNow);
        if (EngineUtil.GetAudioPlayer() is not { } player) return;
        player.MuteChannel(ChannelNames.bgm, !profile.data.is_bg_music_enabled);
        player.MuteChannel(ChannelNames.sfx, !profile.data.is_sfx_enabled);
    }

    private void FollowMusic()
    {
        if (wanted == interim_clip && Clock.RealNow - wanted_since < rest_time) return;
        // The shop has its own music.
        if (wanted == piece || !wanted.IsLoaded || music.GetNowPlaying() != piece) return;
        piece = wanted;
        music.FadeIn(piece, fade_time, ChannelNames.bgm, gain);
    }
}
