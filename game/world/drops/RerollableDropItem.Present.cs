using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A new monster is a present: the rarer it is, the louder it is unwrapped.</summary>
public sealed partial class RerollableDropItem
{
    private static readonly string[] fanfares = ["capture", "collect_clip", "collect_meta_clip", "achieve_clip", "achieve_clip"];

    public SparkBurst burst;
    public Image flash;

    private void Present(CharacterRarity rarity)
    {
        panel.Owner.ScaleTo(1, 0.3f).From(new Vector2(0.7f)).Ease(EaseKind.OutBack).Real();
        drop_icon.Owner.ScaleTo(1, 0.45f).From(Vector2.Zero).Ease(EaseKind.OutBack).Delay(0.1f).Real();
        flash.Color = Tone.Main;
        flash.Fade(0, 0.4f).Delay(0.1f).Real();
        burst.Fire(Tone.Of(rarity), 8 * ((int)rarity + 1));
        Play(fanfares[(int)rarity]);
    }

    private static void Play(string clip) => EngineUtil.GetRoot()?.Get<AudioPlayer>()?.Play(AudioClips.Get(clip), ignore_pause: true);
}
