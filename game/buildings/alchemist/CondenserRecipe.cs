/*
 * Ties two potions, in a set order, to product and tier.
 */
namespace Vostle;

public sealed record CondenserRecipe(ItemType input_0, ItemType input_1, ItemType output, CondenserRecipeTier tier);
