using Engine;

namespace Vostle;

/// <summary>Makes one potion of two.</summary>
public sealed class AlchemistCondenser : AlchemistSection
{
    /// <summary>In minutes.</summary>
    private static readonly Dictionary<CondenserRecipeTier, int> cooldown_lookup = new()
    {
        [CondenserRecipeTier.TIER_0] = 10, [CondenserRecipeTier.TIER_1] = 20, [CondenserRecipeTier.TIER_2] = 30,
    };

    public Action<ItemType>? on_complete_condensation;

    protected override ref double CooldownEnd => ref State.condenser_cooldown_end;

    public override bool IsUnlocked() => Level > (int)AlchemistLevels.CONDENSER_0;

    public TimeSpan GetCooldownForTier(CondenserRecipeTier tier) => cooldown_lookup.TryGetValue(tier, out int minutes) ? Minutes(minutes) : TimeSpan.MaxValue;

    public override TimeSpan GetOriginalCooldownForCurrentInput() =>
        GetCooldownForTier(GetRecipe(State.condenser_input_0, State.condenser_input_1)?.tier ?? CondenserRecipeTier.NONE);

    private static CondenserRecipe? GetRecipe(ItemInstance? input_0, ItemInstance? input_1) =>
        input_0 is null || input_1 is null ? null : CondenserRecipeStore.Get(input_0.item_type, input_1.item_type);

    public bool CanCondense(ItemInstance item) => ItemDefStore.Get(item.item_type).category is ItemCategory.REGULAR_POTION or ItemCategory.SPECIAL_POTION;

    /// <summary>The potion as the machine reads it: at first, none counts for more than a medium one.</summary>
    public ItemInstance? ClampInput(ItemInstance? item) => Level > (int)AlchemistLevels.CONDENSER_1 ? item : ItemTypeHelpers.ClampSize(item, ItemSize.MEDIUM);

    /// <summary>What the potions would make. The machine may still refuse them: ask <see cref="CanCondense(ItemInstance, ItemInstance)"/>, too.</summary>
    public ItemInstance? PreviewCondense(ItemInstance input_0, ItemInstance input_1) =>
        GetRecipe(ClampInput(input_0), ClampInput(input_1)) is { } recipe ? new(recipe.output) : null;

    /// <summary>Whether two potions mix, both as they are and as <see cref="ClampInput"/> makes them.</summary>
    public bool CanCondense(ItemInstance input_0, ItemInstance input_1) => GetRecipe(input_0, input_1) != null && PreviewCondense(input_0, input_1) != null;

    /// <summary>Mixes two potions. When they don't mix or the network's time is unknown, nothing happens and none comes back.</summary>
    public ItemInstance? Condense(ItemInstance input_0, ItemInstance input_1)
    {
        double now = Profile.GetWarpedNetworkTime();
        if (now < 0 || !CanExchange(input_0, input_1)) return null;
        if (GetRecipe(input_0, input_1) is not { } recipe || PreviewCondense(input_0, input_1) is not { } output) return null;

        (State.condenser_input_0, State.condenser_input_1, State.condenser_output) = (input_0, input_1, output);
        CooldownEnd = now + GetCooldownForTier(recipe.tier).TotalSeconds;
        Profile.DepleteItem(input_0);
        Profile.DepleteItem(input_1);
        Profile.AddItemToInventory(output, ItemSourcesAndSinks.ALCHEMIST);
        return output;
    }

    public void CompleteCondense()
    {
        if (!IsActive()) return;
        var output = State.condenser_output;
        (State.condenser_input_0, State.condenser_input_1, State.condenser_output, State.condenser_cooldown_end) = (null, null, null, -1);
        Profile.SaveLocal();
        on_complete_condensation.Raise(output?.item_type ?? ItemType.NONE);
    }

    protected override void Complete() => CompleteCondense();
}
