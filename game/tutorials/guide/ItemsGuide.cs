/*
 * Groups potions and scrolls by effect and shows each group as one row whose text covers all its
 * sizes. Started builds both lists with FillGroups, then AddTabs wires the two buttons to the
 * listing, which passes each group to an ItemsGuideListItem. The groups must exist before AddTabs,
 * since that selects tab 0 before it returns.
 */
using Engine;
using static Vostle.ItemType;

namespace Vostle;

/// <summary>The page of potions and scrolls, with what each size does.</summary>
public sealed class ItemsGuide : GuidePage
{
    /// <summary>
    /// These names become placeholders in the texts, and their order must match the order of the
    /// types passed to Group.
    /// </summary>
    private static readonly string[]
        potion_sizes = ["small_amount", "med_amount", "large_amount"],
        scroll_sizes = ["lesser_amount", "greater_amount"];

    public ItemsGuideItemListing item_listing;
    public List<ItemGroupData> potions = [];
    public List<ItemGroupData> scrolls = [];

    protected override void Started()
    {
        FillGroups();
        // The lambda reads the fields on each change of tab, so lists replaced by FillGroups show
        // up at the next change.
        AddTabs(["POTIONS", "SCROLLS"], i => item_listing.Init(i == 0 ? potions : scrolls));
    }

    public void FillGroups()
    {
        potions =
        [
            Group("Health",     "amount",   potion_sizes, SMALL_HP_POTION, MEDIUM_HP_POTION, LARGE_HP_POTION),
            Group("Defense",    "amount",   potion_sizes, SMALL_DEF_POTION, MEDIUM_DEF_POTION, LARGE_DEF_POTION),
            Group("Speed",      "amount",   potion_sizes, SMALL_ATK_SPEED_POTION, MEDIUM_ATK_SPEED_POTION, LARGE_ATK_SPEED_POTION),
            Group("Attack",     "amount",   potion_sizes, SMALL_ATK_POTION, MEDIUM_ATK_POTION, LARGE_ATK_POTION),
            Group("Holy Water", "duration", potion_sizes, SMALL_HOLY_WATER, MEDIUM_HOLY_WATER, LARGE_HOLY_WATER),
            Group("Avoid",      "amount",   potion_sizes, SMALL_AVOID_POTION, MEDIUM_AVOID_POTION, LARGE_AVOID_POTION),
            new("Revive", ItemTypeHelpers.GetLocalizedDescription(REVIVE), [REVIVE]),
        ];
        scrolls =
        [
            Group("Stab",   "amount",   scroll_sizes, LESSER_ATTACK_SCROLL, GREATER_ATTACK_SCROLL),
            Group("Ignite", "amount",   scroll_sizes, LESSER_FIRE_SCROLL, GREATER_FIRE_SCROLL),
            Group("Freeze", "amount",   scroll_sizes, LESSER_ICE_SCROLL, GREATER_ICE_SCROLL),
            Group("Stun",   "duration", scroll_sizes, LESSER_STUN_SCROLL, GREATER_STUN_SCROLL),
            Group("Banish", "amount",   scroll_sizes, LESSER_BANISH_SCROLL, GREATER_BANISH_SCROLL),
        ];
    }

    /// <summary>One text for all sizes, which differ in the value called <paramref name="key"/>.</summary>
    private static ItemGroupData Group(string name, string key, string[] sizes, params ItemType[] types)
    {
        // For potions this gives {[small_amount]}/{[med_amount]}/{[large_amount]}, which takes the
        // place of the single {[amount]} in the text of the first type.
        string all_sizes = string.Join('/', sizes.Select(static size => $"{{[{size}]}}"));
        string text = Texts.Get(types[0] + "_DESCRIPTION").Replace($"{{[{key}]}}", all_sizes, StringComparison.Ordinal);
        // Starts from the first type's values, so any other placeholder in the text shows the
        // number of the smallest size.
        var values = ItemImplFactory.Get(types[0]).GetDescriptionParams();
        // Pairs sizes[i] with types[i], so there must be at least as many sizes as types, and each
        // type must offer a value under key.
        for (int i = 0; i < types.Length; i++) values[sizes[i]] = ItemImplFactory.Get(types[i]).GetDescriptionParams()[key];
        return new(name, Texts.Fill(text, values), types);
    }
}

public sealed class ItemsGuideItemListing : GuideListing<ItemGroupData>
{
    protected override void Fill(SceneObject row, ItemGroupData entry) => row.Get<ItemsGuideListItem>()!.Init(entry);
}
