/*
 * Tests the rewards a player gets for watching videos: the boosts behind the ads button, the cast
 * of the puppet show that serves as the video, and the offer to double a sticker. The constructor
 * prepares a player at home, and xUnit runs it anew for each case, so no case sees another's gems
 * or watch count. The boost tests go through Open, which finds a boost's view, and Watch, which
 * starts its show and leaves it running. What the test does next, a key press, more seconds or a
 * resize, decides how the show ends.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>What a desktop's player sees and gets.</summary>
public sealed class GiftsTests : GameFixture
{
    private const int hour = 3600;

    public GiftsTests()
    {
        PlayAtHome();
        Uncover();
        for (int i = 0; i < 3; i++) Catch();
        Profile.SetTutorialProgress("rarity_boost", 1);
        // Twenty gems pay for exactly one skip in the first test, which leaves 0 and so disables
        // the skip button.
        Profile.data.gems = 20;
    }

    private static PuppetShow? Show => Objects.Find<PuppetShow>();

    private AdBoostableView Open(string name)
    {
        host.Tap("ads_button");
        host.Run(1);
        return Objects.FindName(name)!.Get<AdBoostableView>()!;
    }

    /// <summary>
    /// Returns one second into the show, with the game paused behind it. Five more seconds are
    /// enough for it to end by itself.
    /// </summary>
    private void Watch(AdBoostableView view)
    {
        host.Tap(view.watch_button.Owner);
        host.Run(1);
        Assert.True(Show.Exists() && Pauser.instance.IsPaused());
    }

    [Fact]
    public void Watching_to_the_end_brings_the_gift_and_leaving_early_nothing()
    {
        var gold = Open("gold_boost");
        Watch(gold);
        // Leaving after one second lifts the pause but counts no watch, so the same boost can be
        // watched again.
        host.Key(Key.Escape);
        host.Run(1);
        Assert.Equal((false, false, 0), (Show.Exists(), Pauser.instance.IsPaused(), Profile.data.num_ads_watched));

        Watch(gold);
        host.Run(5);
        Assert.Equal((false, false, 1), (Show.Exists(), Pauser.instance.IsPaused(), Profile.data.num_ads_watched));
        Assert.Equal(("25%", "3 left", "02:59:59"), (gold.current_boost.Text, gold.watches_remaining.Text, gold.time_remaining.Text));

        // Skipping takes the 20 gems and raises the boost as a watched video does: 25% becomes
        // 50%, and 3 left becomes 2.
        host.Tap(gold.skip_button.Owner);
        host.Run(1);
        Assert.Equal(("50%", "2 left", 0L, false), (gold.current_boost.Text, gold.watches_remaining.Text, Profile.data.gems, gold.skip_button.IsInteractable));
        host.Tap("claim_button");
        host.Run(1);
        Assert.Equal((5L, "MILESTONE 2"), (Profile.data.gems, Objects.Find<AdMilestoneView>()!.title.Text));
        host.Tap("back_button");
        host.Run(1);
        Assert.True(Objects.Find<AdMilestoneView>()!.complete_indicator.Active);
    }

    [Fact]
    public void A_bag_full_of_rats_leaves_the_stage_to_others_too()
    {
        // The bag now holds 307 monsters, at least 300 of them rats. Drawing evenly from it would
        // give the 20 even shows less than one star of another kind on average, so four different
        // titles need a choice by kind.
        for (int i = 0; i < 300; i++) Catch(CharacterPersonality.RAT);
        CharacterPersonality[] others = [CharacterPersonality.EAGLE, CharacterPersonality.DOG, CharacterPersonality.SLIME, CharacterPersonality.BEETLE];
        foreach (var kind in others) Catch(kind);
        var own = new HashSet<string>();
        for (int i = 0; i < 40; i++)
        {
            var show = Templates.Make<PuppetShow>(Templates.Get("puppet_show"), Scene.bottom_gui_container.Owner);
            // The others are strangers.
            if (i % 2 == 0) own.Add(show.page.title_text.Text);
            Objects.DestroyNow(show.Owner);
        }
        Assert.True(own.Count > 3);
    }

    /// <summary>The lid was closed in the middle of it.</summary>
    [Fact]
    public void A_night_behind_a_video_is_paid_and_the_video_goes_on()
    {
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        Profile.CheckIn();
        Watch(Open("speed_boost"));
        long gold = Profile.data.gold;
        // The eight hours pass while the show is open. It must survive them and still count as
        // watched afterwards.
        host.Away(hours: 8);
        Assert.True(Show.Exists());
        host.Run(5);
        Assert.Equal(1, Profile.data.num_ads_watched);
        // 8 * 3600 / 180 is 160, times 1475 gives at least 236,000 gold; the factor 1.3 allows up
        // to 306,800.
        Assert.InRange(Profile.data.gold - gold, 8 * hour / 180 * 1475, 8 * hour / 180 * 1475 * 1.3);
        Assert.NotNull(Objects.Find<OfflineProgressDialog>());
    }

    [Fact]
    public void Another_window_size_ends_the_video_but_not_the_next_one()
    {
        Watch(Open("gold_boost"));
        host.Resize(540, 1170);
        Play(2);
        Uncover();
        Assert.Equal((false, false), (Show.Exists(), Pauser.instance.IsPaused()));
        Watch(Open("gold_boost"));
        host.Run(5);
        // Only the second video counts, as the resize cut off the first.
        Assert.Equal(1, Profile.data.num_ads_watched);
    }

    [Theory]
    [InlineData(true, 12_345, "Watch ad for 12.3K more gold.")]
    [InlineData(false, 1, "Watch ad for 1 more gem.")]
    [InlineData(false, 2, "Watch ad for 2 more gems.")]
    public void A_sticker_is_paid_once_more_even_if_its_icon_has_gone(bool is_gold, int amount, string text)
    {
        var data = Profile.data;
        if (is_gold) (data.last_sticker_gold_time, data.last_sticker_gold_amount) = (Profile.GetWarpedTime(), amount);
        else (data.last_sticker_gem_time, data.last_sticker_gem_amount) = (Profile.GetWarpedTime(), amount);
        host.Run(1);
        var doubler = Objects.Find<StickerDoubler>()!;
        Assert.Equal("<size=6>STICKER DOUBLER</size>\n" + text, doubler.label.Text);
        long before = is_gold ? data.gold : data.gems;
        // Gold is claimed through the label and gems through the button, so both places are tried.
        host.Tap(is_gold ? doubler.label.Owner : doubler.button.Owner);
        host.Run(1);
        // The offer's own object goes while the video runs, so the payment must not depend on it.
        Objects.Destroy(doubler.Owner);
        host.Run(5);
        // Gold also comes in from play, hence the margin of 1000; gems must match exactly.
        Assert.InRange((is_gold ? data.gold : data.gems) - before, amount, amount + (is_gold ? 1000 : 0));
        Assert.Null(Objects.Find<StickerDoubler>());
    }

    [Fact]
    public void An_offer_to_double_a_sticker_lasts_thirteen_seconds()
    {
        (Profile.data.last_sticker_gem_time, Profile.data.last_sticker_gem_amount) = (Profile.GetWarpedTime(), 3);
        host.Run(12);
        // After 12 seconds about one is left, and three seconds later the offer is gone.
        Assert.InRange(Objects.Find<StickerDoubler>()!.GetTimeRemaining(), 0.8f, 1.8f);
        host.Run(3);
        Assert.Null(Objects.Find<StickerDoubler>());
    }

    /// <summary>The computer's clock ran ahead when the last sticker, or the last video, was noted.</summary>
    [Theory]
    [InlineData(3600, 0, false)]
    [InlineData(3600, 1800, false)]
    [InlineData(0, 3600, true)]
    public void A_wrong_clock_neither_repeats_nor_withholds_the_offer(double sticker, double ad, bool is_offered)
    {
        double now = Profile.GetWarpedTime();
        (Profile.data.last_sticker_gold_time, Profile.data.last_sticker_gold_amount) = (now + sticker, 500);
        // Zero is stored as it is, not as the present time, and stands for no video so far. A
        // sticker noted an hour ahead gets no offer, while a video noted an hour ahead does not
        // block a sticker noted now.
        Profile.data.last_sticker_gold_ad_time = ad > 0 ? now + ad : 0;
        host.Run(1);
        Assert.Equal(is_offered, Objects.Find<StickerDoubler>() != null);
    }
}
