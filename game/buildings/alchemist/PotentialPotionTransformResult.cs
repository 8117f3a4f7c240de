/*
 * Writes a transformation's odds as text, one line for each outcome whose chance is above 0, in
 * the order same, larger, smaller, destroyed. A chance of 0.3 becomes "30% - " and then the size
 * and kind.
 */
namespace Vostle;

/// <summary>The odds, for the player to read, and the cooldown that would follow.</summary>
public sealed record PotentialPotionTransformResult(PotionTransformOdds odds, TimeSpan cooldown)
{
    public override string ToString() =>
        Describe(odds.same_chance, odds.og_size) + Describe(odds.larger_chance, odds.og_size + 1) + Describe(odds.smaller_chance, odds.og_size - 1)
        + (odds.destroy_chance > 0 ? Percent(odds.destroy_chance) + "destroy" : "");

    private string Describe(float chance, ItemSize size) => chance > 0 ? $"{Percent(chance)}{Name(size)}\n" : "";

    /// <summary>Rounded, or 0.3 would read "30.000002%".</summary>
    private static string Percent(float chance) => $"{MathF.Round(chance * 100)}% - ";

    /// <summary>
    /// The item put in decides the kind, and without a size for it the outcome reads "???".
    /// </summary>
    private string Name(ItemSize size)
    {
        if (odds.og_size == ItemSize.NONE) return "???";
        string kind = odds.og_size >= ItemSize.LESSER ? "scroll" : odds.og_category == ItemCategory.MULTI_POTION ? "multi potion" : "potion";
        return $"{size.ToString().ToLowerInvariant()} {kind}";
    }
}
