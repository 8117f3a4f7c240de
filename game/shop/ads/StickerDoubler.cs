using Engine;

namespace Vostle;

/// <summary>The icon beside the world that offers to pay a peeled sticker once more, for a video.</summary>
public sealed class StickerDoubler : Component, IPhysics
{
    /// <summary>The most digits of the amount of gold.</summary>
    private const int digits = 3;

    private long gems, gold;
    private bool has_clicked;

    public AudioClip gold_clip;
    public AudioClip gem_clip;
    public QVButton button;
    public Label label;
    public ProgressBar timer_bar;
    /// <summary>Seconds for which the offer still lasts, and for which it lasts in all.</summary>
    public double time_remaining = 8;
    public double total_time = 8;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Started() => button.OnClick += Watch;

    public void InitGems(long gems, double ad_opp_duration)
    {
        this.gems = gems;
        Init("gems", gems, gems == 1 ? "gem" : "gems", ad_opp_duration);
    }

    public void InitGold(long gold, double ad_opp_duration)
    {
        this.gold = gold;
        Init("gold", gold, "gold", ad_opp_duration);
    }

    private void Init(string currency, long amount, string unit, double ad_opp_duration)
    {
        time_remaining = total_time = ad_opp_duration;
        label.Text = $"<size=6>STICKER DOUBLER</size>\nWatch ad for {NumberAbbreviator.Suffix(amount, digits)} more {unit}.";
        Get<ConditionalIcon>()!.icon.Sprite = Skin.Sprite("icon_doubler_" + currency);
    }

    public float GetTimeRemaining() => (float)time_remaining;

    public void Step()
    {
        if (time_remaining > 0) time_remaining -= Math.Min(time_remaining, Clock.Step);
        timer_bar.SetProgress((float)(time_remaining / total_time));
    }

    /// <summary>Shows the video, which pays even when the icon has gone meanwhile.</summary>
    private void Watch()
    {
        if (has_clicked) return;
        has_clicked = true;
        VostleUtil.GetAdBoostSystem()!.ShowAd(gold > 0 ? "gold_sticker" : "gems_sticker", was_watched =>
        {
            if (was_watched) Pay();
        }, NoteAd);
    }

    private void Pay()
    {
        if (gold > 0) Profile.AddGold(gold, SourcesAndSinks.STICKER_DOUBLER);
        else if (gems > 0) Profile.AddGems(gems, SourcesAndSinks.STICKER_DOUBLER);
        else return;
        EngineUtil.GetAudioPlayer()?.Play(gold > 0 ? gold_clip : gem_clip, 1, ChannelNames.sfx);
    }

    /// <summary>Notes the time of the video. A sticker that is older than it isn't offered again.</summary>
    private void NoteAd()
    {
        if (gold > 0) Profile.data.last_sticker_gold_ad_time = Profile.GetWarpedTime();
        else if (gems > 0) Profile.data.last_sticker_gem_ad_time = Profile.GetWarpedTime();
    }
}
