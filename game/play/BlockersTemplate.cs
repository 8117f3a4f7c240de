using Engine;

namespace Vostle;

/// <summary>Unseen panes that tutorials lay over the interface, to leave free only what they point at.</summary>
internal static class BlockersTemplate
{
    /// <summary>The width of the column of icons at the left, which has a blocker of its own.</summary>
    private const int beside_icons = 36;

    public static SceneObject MakeTop(SceneObject upper)
    {
        var (counters, travel) = (Pane(0, 20, "part_1"), Pane(20, 34, "part_2", left: beside_icons));
        return new("top_blocker")
        {
            Rectangle.Fill(), counters, travel,
            new TopBlocker
            {
                part_1 = counters, part_2 = travel, conditional_icon_group = upper.Child("conditional_icons")!.Get<Group>()!,
                travel_signs = upper.GetInAll<FastTravelUI>()?.first_map_button.Owner.Parent!.Get<Group>(),
            },
        };
    }

    public static SceneObject MakeBottom(SceneObject lower)
    {
        var (work_area, slots_etc) = (Pane(191, 206, "work_area_pane"), Pane(397, 34, "slots_pane"));
        QVButton Find(string name) => lower.Child(name)?.Get<QVButton>()!;
        return new("bottom_blocker")
        {
            Rectangle.Fill(), work_area, slots_etc,
            new BottomBlocker
            {
                work_area = work_area, work_area_controls = lower.Child("work_area")?.Get<Group>(), slots_etc = slots_etc,
                party_button = Find("party_button"), inventory_button = Find("inventory_button"), buildings_button = Find("buildings_button"),
                quests_button = Find("quests_button"), settings_button = Find("settings_button"),
                shop_button = Find("shop_button"), ads_button = Find("ads_button"),
            },
        };
    }

    private static SceneObject Pane(float top, float height, string name, float left = 0) => new(name, active: false)
    {
        Rectangle.At(left, top, PlayInterface.width - left, height), new Image { Color = Rgba.Clear, TakesTouches = true }, new Insists(),
    };
}
