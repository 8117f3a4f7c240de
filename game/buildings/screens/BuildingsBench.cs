using Engine;

namespace Vostle;

/// <summary>Two cards fit, the third one peeks in: the merchant has reached his last level, the barracks have a price.</summary>
public sealed class BuildingsBench : ScreenBench
{
    public override void Open()
    {
        Open(null, (BuildingID.MERCHANT, 10), (BuildingID.BARRACKS, 4), (BuildingID.APOTHECARY, 3), (BuildingID.ALTAR, 1));
        Until("the screen is there", static () => Screen.Exists());
        CheckPixels();
        CheckTexts();
        Step("go on", static () => Screen!.next_button.Press());
        Until("the next card is in view", static () => Screen!.items[2].IsFullyVisible(), 1);
    }

    internal static BuildingsScene? Screen => Objects.Find<BuildingsScene>();

    /// <summary>The home base of a rich player with these buildings.</summary>
    internal static void Open(Action<BuildingsScene>? then, params (BuildingID id, int level)[] buildings) => Open(work_area =>
    {
        work_area.GoToBuildingsScene();
        then?.Invoke(Screen!);
    }, buildings);

    internal static void Open(Action<WorkArea> go, (BuildingID id, int level)[] buildings)
    {
        BenchMonsters.OpenGame(() => go(Objects.Find<WorkArea>()!));
        var data = VostleUtil.GetProfile().data;
        data.furthest_outpost_reached_idx = new(0, 59, WorldID.REGULAR);
        data.buildings = [.. buildings.Select(static building => new BuildingInstance { id = building.id, level = building.level })];
    }
}

/// <summary>The first visit: one building can be built, the next one waits for it.</summary>
public sealed class FirstBuildingBench : ScreenBench
{
    public override void Open()
    {
        BuildingsBench.Open(null);
        Until("the screen is there", static () => BuildingsBench.Screen.Exists());
        CheckPixels();
        CheckTexts();
        Step("build it", static () => BuildingsBench.Screen!.items[0].level_button.Press());
        Check("it stands", static () => VostleUtil.GetProfile().GetBuildingLevel(BuildingID.MERCHANT) == 1);
    }
}

/// <summary>All ten levels on a card's back.</summary>
public sealed class BuildingLevelsBench : ScreenBench
{
    public override void Open()
    {
        BuildingsBench.Open(static screen => screen.items[0].info_button.Press(),
            (BuildingID.MERCHANT, 4), (BuildingID.BARRACKS, 4), (BuildingID.APOTHECARY, 3));
        Until("the levels are shown", static () => Objects.Find<BuildingInfo>()?.Get<Group>()?.Alpha >= 1, 2);
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>The last cards, with long texts and what the tower must open.</summary>
public sealed class LastBuildingsBench : ScreenBench
{
    public override void Open()
    {
        BuildingsBench.Open(static screen => screen.items[5].SnapToVisible(false),
            (BuildingID.MERCHANT, 4), (BuildingID.BARRACKS, 4), (BuildingID.APOTHECARY, 3), (BuildingID.ALTAR, 4),
            (BuildingID.ALCHEMIST, 3), (BuildingID.SECRET_LAB, 7));
        Until("the screen is there", static () => BuildingsBench.Screen.Exists());
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>The longest texts: the list scrolls.</summary>
public sealed class LongestLevelsBench : ScreenBench
{
    public override void Open()
    {
        BuildingsBench.Open(static screen => screen.items[4].info_button.Press(), (BuildingID.ALCHEMIST, 9));
        Until("the levels are shown", static () => Objects.Find<BuildingInfo>()?.Get<Group>()?.Alpha >= 1, 2);
        CheckPixels();
        CheckTexts();
    }
}
