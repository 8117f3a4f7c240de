/*
 * Pins the shipped item kinds to fixed tables: how many each category holds, what ClampSize turns
 * an item into, and which text and numbers a kind shows. The stores and helpers are static, so
 * four of the five tests call them directly. Only the description test starts a headless engine
 * and calls Game.Prepare before it asks for texts.
 */
using Vostle;

namespace Tests;

public sealed class ItemKindTests
{
    /// <summary>
    /// The counts are exact, so a kind added to or taken out of a category needs its row changed
    /// here.
    /// </summary>
    [Theory]
    [InlineData(ItemCategory.REGULAR_POTION, 26)]
    [InlineData(ItemCategory.MULTI_POTION, 51)]
    [InlineData(ItemCategory.SCROLL, 10)]
    [InlineData(ItemCategory.SPECIAL_POTION, 2)]
    [InlineData(ItemCategory.NONE, 0)]
    public void Every_kind_has_its_category(ItemCategory category, int count) => Assert.Equal(count, ItemDefStore.GetOfCategory(category).Count);

    /// <summary>
    /// An item that already fits, as in the last row, still comes back as a new instance of the
    /// same type.
    /// </summary>
    [Theory]
    [InlineData(ItemType.MEGA_HP_POTION, ItemSize.LARGE, ItemType.LARGE_HP_POTION)]
    [InlineData(ItemType.MEGA_REVIVE, ItemSize.LARGE, ItemType.REVIVE)]
    [InlineData(ItemType.LARGE_HOLY_AND_AVOID, ItemSize.SMALL, ItemType.SMALL_HOLY_AND_AVOID)]
    [InlineData(ItemType.LARGE_HP_POTION, ItemSize.LARGE, ItemType.LARGE_HP_POTION)]
    public void A_smaller_size_of_the_same_kind(ItemType type, ItemSize max, ItemType smaller)
    {
        var item = new ItemInstance(type);
        var result = ItemTypeHelpers.ClampSize(item, max)!;
        Assert.Equal(smaller, result.item_type);
        Assert.NotSame(item, result);
    }

    /// <summary>
    /// Here the very instance passed in is returned, unlike above, where a new one is made.
    /// </summary>
    [Theory]
    [InlineData(ItemType.REVIVE)]
    [InlineData(ItemType.REVIVE_AND_HP)]
    [InlineData(ItemType.GREATER_FIRE_SCROLL)]
    public void What_comes_in_no_smaller_size_stays(ItemType type)
    {
        var item = new ItemInstance(type);
        Assert.Same(item, ItemTypeHelpers.ClampSize(item, ItemSize.MEDIUM));
    }

    /// <summary>Every kind that is handed out works, and its text names all its numbers.</summary>
    [Fact]
    public void Every_description_is_filled()
    {
        using var host = Engine.Host.Headless();
        Game.Prepare();
        // Inactive definitions are skipped, so they may lack a finished text.
        foreach (var def in ItemDefStore.GetAll().Values.Where(def => def.is_active))
        {
            string text = ItemTypeHelpers.GetLocalizedDescription(def.item_id);
            // A brace left in the text means a placeholder for which the kind supplied no
            // parameter.
            Assert.True(text.Length > 10 && !text.Contains('{'), $"{def.item_id}: {text}");
        }
    }

    /// <summary>
    /// Keys are sorted ordinally, so the expected string does not hang on the order in which a kind
    /// lists them. Combined kinds prefix the numbers of their halves with a_ and b_, and a half
    /// without numbers adds nothing: REVIVE_AND_HOLY yields only b_duration.
    /// </summary>
    [Theory]
    [InlineData(ItemType.SMALL_DEF_POTION, "amount=20% duration=30")]
    [InlineData(ItemType.MEGA_AVOID_POTION, "amount=60% duration=30")]
    [InlineData(ItemType.MEGA_ATK_POTION, "amount=200% duration=30")]
    [InlineData(ItemType.MEGA_HP_POTION, "amount=100% dot_heal_amount=25% duration=30 time_between_stabs=3")]
    [InlineData(ItemType.LARGE_ATK_AND_DEF, "a_amount=100% a_duration=30 b_amount=50% b_duration=30")]
    [InlineData(ItemType.SMALL_HOLY_AND_AVOID, "a_duration=17 b_amount=15% b_duration=17")]
    [InlineData(ItemType.SMALL_HOLY_AND_SPEED, "a_duration=12 b_amount=25% b_duration=12")]
    [InlineData(ItemType.LARGE_ATK_AND_SPEED, "a_amount=100% a_duration=25 b_amount=100% b_duration=25")]
    [InlineData(ItemType.SMALL_HOLY_AND_HP, "a_duration=5 b_amount=25%")]
    [InlineData(ItemType.REVIVE_AND_HOLY, "b_duration=20")]
    [InlineData(ItemType.LESSER_ICE_SCROLL, "amount=12.5% duration=5")]
    [InlineData(ItemType.GREATER_BANISH_SCROLL, "amount=2")]
    public void Numbers_read_as_they_should(ItemType type, string texts) =>
        Assert.Equal(texts, string.Join(' ', ItemImplFactory.Get(type).GetDescriptionParams().OrderBy(text => text.Key, StringComparer.Ordinal).Select(text => $"{text.Key}={text.Value}")));
}
