/*
 * Checks what a peelable sticker pays: gold by map and merchant, gems rationed by the payout host,
 * and one payout per sticker. The tests drive the running game, so profile, clock and payout host
 * are shared state that a test sets before it draws or taps. The gold table needs no game.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class StickerTests : GameFixture
{
    private static PeelablePayoutHost Payouts => Objects.Find<PeelablePayoutHost>()!;

    /// <summary>
    /// Merchant 2 adds three tenths, and merchant 7 half as much again: 1000 * 1.3 * 1.5 = 1950.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1000)]
    [InlineData(1, 1, 1000)]
    [InlineData(1, 2, 1300)]
    [InlineData(1, 6, 1300)]
    [InlineData(1, 7, 1950)]
    [InlineData(11, 0, 2000)]
    public void Gold_for_a_sticker(int map, int merchant, long gold) => Assert.Equal(gold, PeelableSticker.GetGold(map, merchant));

    [Fact]
    public void A_map_has_gems_at_most_once_and_only_an_hour_after_the_last()
    {
        PlayAtHome();
        Assert.Equal(1, Pull());
        Assert.Equal(0, Pull());
        Payouts.Reset();
        Assert.Equal(1, Pull());

        // One second short of the hour yields nothing; ten warped seconds make it 3609. The empty
        // pull used nothing up, so no second reset is needed.
        Payouts.Reset();
        Profile.data.last_sticker_gem_time = Profile.GetWarpedTime() - 3599;
        Assert.Equal(0, Pull());
        Profile.WarpTime(10);
        Assert.Equal(1, Pull());

        // The clock ran ahead by a day when it was peeled.
        Payouts.Reset();
        // The elapsed time is negative here, and it must not lock gems away until the clock
        // catches up.
        Profile.data.last_sticker_gem_time = Profile.GetWarpedTime() + 86400;
        Assert.Equal(1, Pull());

        // Counts the gems among a hundred draws, so one draw's outcome does not matter.
        static int Pull() => Enumerable.Range(0, 100).Count(static _ => Payouts.PullPayoutType() == CurrencyID.GEMS);
    }

    [Theory]
    [InlineData(CurrencyID.GOLD)]
    [InlineData(CurrencyID.GEMS)]
    public void A_tap_peels_it_once(CurrencyID type)
    {
        PlayAtHome();
        Uncover();
        var tree = Templates.Make(Templates.Get("world/forest/fabs/sticker_tree"), Scene.world.Owner);
        tree.Get<WorldChunkReference>()!.chunk = Scene.world.GetCurrentChunk()!;
        tree.WorldPosition = EngineUtil.GetMainCamera()!.Owner.WorldPosition + new System.Numerics.Vector2(0, 1);
        host.Frame();
        var sticker = tree.GetInChildren<PeelableSticker>()!;
        // Set after the first frame, so that the row decides the payout.
        sticker.payout_type = type;
        Profile.data.gold = Profile.data.gems = 0;
        var point = EngineUtil.GetMainCamera()!.ToScreen(sticker.Owner.WorldPosition);
        host.Tap(point);
        // The second tap lands on the same spot before another frame has run and must not pay
        // again.
        host.Tap(point);
        host.Frame();
        Assert.Equal((1, false), (Profile.data.num_stickers_peeled, sticker.Exists()));
        long gems = Profile.data.gems;
        if (type == CurrencyID.GOLD) Assert.Equal((900L, 900L, 0L), (Profile.data.gold, Profile.data.last_sticker_gold_amount, gems));
        else Assert.True(gems is >= 1 and <= 3 && gems == Profile.data.last_sticker_gem_amount && Profile.data.gold == 0);
        string news = type == CurrencyID.GOLD ? "900 gold!" : gems == 1 ? "1 gem!" : $"{gems} gems!";
        Assert.Contains(Objects.FindAll<Label>(), label => label.Text == news);
    }
}
