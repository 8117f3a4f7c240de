using Engine;

namespace Vostle;

/// <summary>A machine of the home base in one of its states.</summary>
public abstract class MachineBench : ScreenBench
{
    private static readonly BuildingID[] order =
        [BuildingID.MERCHANT, BuildingID.BARRACKS, BuildingID.APOTHECARY, BuildingID.ALTAR, BuildingID.ALCHEMIST, BuildingID.SECRET_LAB];

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>All buildings stand, this one at a level.</summary>
    protected void Open(BuildingID building, int level, Action then)
    {
        bool is_open = false;
        BuildingsBench.Open(screen => screen.Run(Begin(screen)), [.. order.Select(id => (id, id == building ? level : 3))]);
        Until("the screen is there", () => is_open);
        CheckPixels();
        CheckTexts();

        IEnumerator<Wait> Begin(BuildingsScene screen)
        {
            // The buildings begin their work with the scene.
            yield return Wait.Frame;
            QVTime.instance.NetworkNowSecs = QVTime.instance.NowSecs;
            screen.items[Array.IndexOf(order, building)].SnapToVisible(false);
            then();
            is_open = true;
        }
    }

    /// <summary>Puts items into the bag.</summary>
    protected static void Give(params ReadOnlySpan<ItemType> items)
    {
        foreach (var item in items) Profile.AddItemToInventory(new(item), ItemSourcesAndSinks.NONE);
    }
}
