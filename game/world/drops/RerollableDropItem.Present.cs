using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The entrance of a monster on its card, with sparks and a fanfare: the rarer it is, the more of both.</summary>
public sealed partial class RerollableDropItem
{
    /// <summary>By rarity.</summary>
    private static readonly (string clip, float volume)[] fanfares =
        [("capture", 1), ("collect_clip", 1), ("collect_meta_clip", 1), ("legend_clip", 0.85f), ("legend_clip", 1)];

    public SparkBurst burst;
    public Image flash;

    private void Present(CharacterRarity rarity, float from = 0.7f)
    {
        Pop(panel.Owner, from);
        drop_icon.Owner.ScaleTo(1, 0.45f).From(Vector2.Zero).Ease(EaseKind.OutBack).Delay(0.1f).Real();
        Tweens.Kill(flash);
        flash.Color = Tone.Main;
        flash.Fade(0, 0.4f).Delay(0.1f).Real();
        burst.Fire(Tone.Of(rarity), 8 * ((int)rarity + 1));
        var (clip, volume) = fanfares[(int)rarity];
        EngineUtil.GetAudioPlayer()?.PlayFanfare(AudioClips.Get(clip), volume);
    }

    private static void Pop(SceneObject x, float from) => x.ScaleTo(1, 0.3f).From(new Vector2(from)).Ease(EaseKind.OutBack).Real();

    private static void Play(string clip, float volume) => EngineUtil.GetAudioPlayer()?.Play(AudioClips.Get(clip), volume, ignore_pause: true);
}
