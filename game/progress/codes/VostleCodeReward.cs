namespace Vostle;

/// <summary>What a promo code is worth, as the game's server writes it.</summary>
public sealed class VostleCodeReward
{
    public int gems;
    public int gold;
    public int tickets;
    public List<CharacterPersonality> characters;
    public string? product_id;
}
