/*
 * Answers the screens' questions and carries out their orders by passing each call to one of three
 * machines: transformer, condenser or rarifier. Nothing is kept or checked here, so conditions
 * such as time, gems and room in the bag are the machine's own. A screen asks first, orders next,
 * and then reads the cooldown.
 */
namespace Vostle;

/// <summary>What the screens ask and order, by machine.</summary>
public partial class AlchemistImpl
{
    public bool HasUnlockedTransformer() => transformer.IsUnlocked();
    public bool IsTransformerActive() => transformer.IsActive();
    public PotentialPotionTransformResult GetPotentialTransformerOutput(ItemInstance input) => transformer.GetPotentialOutput(input);
    /// <summary>
    /// A null result has two meanings: nothing happened, or the item was destroyed and the cooldown
    /// began. For a machine that was idle before, IsTransformerActive tells them apart.
    /// </summary>
    public ItemInstance? Transform(ItemInstance item) => transformer.Transform(item);
    public TimeSpan GetTransformCooldownRemaining() => transformer.GetCooldownRemaining();
    public TimeSpan GetTransformOriginalCooldown() => transformer.GetOriginalCooldownForCurrentInput();
    /// <summary>
    /// With 25 minutes left, two full steps of ten count, so the price is 5 * (1 + 2) = 15 gems.
    /// </summary>
    public int GetTransformerSkipPrice() => transformer.GetSkipPrice();
    /// <summary>
    /// False also while the machine is idle or the time is unknown, however many gems there are.
    /// </summary>
    public bool CanAffordSkipTransform() => transformer.CanAffordSkip();
    public void ForceCompleteTransform() => transformer.ForceComplete();

    public bool HasUnlockedCondenser() => condenser.IsUnlocked();
    public bool IsCondenserActive() => condenser.IsActive();
    public bool CanCondense(ItemInstance input) => condenser.CanCondense(input);
    public bool CanCondense(ItemInstance input_0, ItemInstance input_1) => condenser.CanCondense(input_0, input_1);
    public ItemInstance? PreviewCondense(ItemInstance input_0, ItemInstance input_1) => condenser.PreviewCondense(input_0, input_1);
    public ItemInstance? Condense(ItemInstance input_0, ItemInstance input_1) => condenser.Condense(input_0, input_1);
    public TimeSpan GetCondenserOriginalCooldown() => condenser.GetOriginalCooldownForCurrentInput();
    public int GetCondenserSkipPrice() => condenser.GetSkipPrice();
    public bool CanAffordSkipCondense() => condenser.CanAffordSkip();
    public void ForceCompleteCondense() => condenser.ForceComplete();

    public bool HasUnlockedRarifier() => rarifier.IsUnlocked();
    public bool IsRarifierActive() => rarifier.IsActive();
    public bool CanRarify(CharacterRarity rarity) => rarifier.CanRarify(rarity);
    public RarifyRecipe? GetRarifierRecipe(CharacterRarity input_rarity) => rarifier.GetRecipe(input_rarity);
    /// <summary>
    /// Gives NONE unless the number of monsters is exactly the recipe's and they share one rarity.
    /// </summary>
    public CharacterRarity PreviewRarify(List<CharacterInstance> inputs) => rarifier.PreviewRarify(inputs);
    public CharacterInstance? Rarify(List<CharacterInstance> inputs) => rarifier.Rarify(inputs);
    public TimeSpan GetRarifierOriginalCooldown() => rarifier.GetOriginalCooldownForCurrentInput();
}
