using Engine;

namespace Vostle;

/// <summary>Back after twelve hours and more: two monsters found, no room for a third, and a place that the barracks don't have yet.</summary>
public sealed class OfflineProgressBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () =>
        {
            VostleUtil.GetProfile().data.gems = 30;
            var found = ((CharacterPersonality[])[CharacterPersonality.GOLDEN_BEETLE, CharacterPersonality.ELEPHANT])
                .Select(static kind => new CharacterInstance(1, CharacterDefStore.Get(kind), true, 1, null));
            Objects.Find<WorkArea>()!.GoToOfflineProgress(12 * Util.seconds_per_hour, 4_820_000, [.. found, null]);
        });
        VostleUtil.GetProfile().data.furthest_map_reached_idx = new(0, 25, WorldID.REGULAR);
        Until("the screen is there", static () => Objects.Find<OfflineProgressDialog>() != null);
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>The same, as the game itself counts it.</summary>
public sealed class ThreeDaysAwayBench : ScreenBench
{
    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    public override void Open()
    {
        BenchMonsters.OpenGame();
        Data.furthest_map_reached_idx = new(0, 25, WorldID.REGULAR);
        Data.last_checkin_time = Data.last_local_checkin_time = QVTime.instance.NowSecs - 3 * Util.seconds_per_day;
        long gold = Data.gold;
        Until("the summary is there", static () => Objects.Find<OfflineProgressDialog>() != null);
        Check("half a day is paid", () => Data.gold == gold + 12 * 20 * 2950);
        CheckPixels();
        CheckTexts();
    }
}
