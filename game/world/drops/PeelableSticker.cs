using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A piece of scenery that a tap peels off, for a little gold or now and then for gems.</summary>
public sealed class PeelableSticker : Component, IClick
{
    /// <summary>Common monsters whose gold a sticker is worth.</summary>
    private const int kills = 10;
    /// <summary>In seconds.</summary>
    private const float text_time = 1.2f;

    private bool is_peeled;

    public Template announce_text_fab;
    public AudioClip peel_clip;
    public Vector2 announce_text_offset = new(0, 0.1f);
    public CurrencyID payout_type;
    public PeelablePayoutHost? payouts;
    public TutorialDialogue? dialogue;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>Makes something peelable, with room around it for a finger that aims at a walking picture.</summary>
    public static SceneObject On(SceneObject scenery)
    {
        scenery.Add(new TouchBox { Size = new(0.5f, 0.5f) });
        scenery.Add(new PeelableSticker { announce_text_fab = Templates.Get("world/announce_text"), peel_clip = AudioClips.Get("peel_clip") });
        return scenery;
    }

    protected override void Started() => payout_type = payouts?.PullPayoutType() ?? CurrencyID.GOLD;

    public void Click(in PointerEvent e)
    {
        if (is_peeled) return;
        is_peeled = true;
        Profile.data.num_stickers_peeled++;
        if (payout_type == CurrencyID.GEMS) PayGems();
        else PayGold();
        VostleSocial.ReportScore(Profile.data.num_stickers_peeled, "stickers_peeled", null);
        EngineUtil.GetAudioPlayer()?.Play(peel_clip, 1, ChannelNames.sfx);
        Destroy(Owner);
    }

    private void PayGems()
    {
        int gems = EngineRandom.Range(1, 4);
        Profile.AddGems(gems, SourcesAndSinks.PEEL);
        (Profile.data.last_sticker_gem_time, Profile.data.last_sticker_gem_amount) = (Profile.GetWarpedTime(), gems);
        Announce(gems == 1 ? "1 gem!" : $"{gems} gems!", Rgba.White);
        VostleAnalytics.PeelSticker(0, gems);
        dialogue?.Say("You peeled the hourly gem sticker! A max of 1 sticker every hour will reward gems.", 5);
    }

    private void PayGold()
    {
        var map = Owner.GetInParents<WorldChunkReference>()!.chunk.idx;
        long gold = GetGold(WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetAbsoluteIdx(map), Profile.GetBuildingLevel(BuildingID.MERCHANT));
        Profile.AddGold(gold, SourcesAndSinks.PEEL);
        (Profile.data.last_sticker_gold_time, Profile.data.last_sticker_gold_amount) = (Profile.GetWarpedTime(), gold);
        Announce($"{NumberAbbreviator.Suffix(gold, 3)} gold!", DamageTextCharacter.gold_color);
        VostleAnalytics.PeelSticker(gold, 0);
    }

    /// <summary>As much as ten common monsters of the map drop.</summary>
    public static long GetGold(int map_idx, int merchant_level)
    {
        long gold = GoldDropHelpers.AutoGoldDropToLong(map_idx, CharacterRarity.COMMON, false) * kills;
        if (merchant_level > (int)MerchantLevels.MORE_STICKER_GOLD_0) gold = (long)(gold * 1.3f);
        if (merchant_level > (int)MerchantLevels.MORE_STICKER_GOLD_1) gold = (long)(gold * 1.5f);
        return gold;
    }

    private void Announce(string news, Rgba color) =>
        DamageTextCharacter.Announce(announce_text_fab, Owner, announce_text_offset, text_time, news, color);
}
