using System.Globalization;

namespace Vostle;

/// <param name="bonus">A monster of this rarity comes with the first purchase.</param>
public sealed class GemProduct(string id, string category, int quantity, CharacterRarity bonus) : BaseProduct(id, category)
{
    public int og_quantity = quantity;
    public CharacterRarity bonus_character = bonus;

    public int Quantity
    {
        get => GetPromotedQuantity() ?? og_quantity;
        set => og_quantity = value;
    }

    public string Description => GetMetadata("description");

    public bool HasBonus() => bonus_character != CharacterRarity.NONE;

    public string GetTitle()
    {
        if (GetPromotedQuantity() is not { } quantity) return og_quantity.ToString(CultureInfo.InvariantCulture);
        float more = MathF.Ceiling(((float)quantity / og_quantity - 1) * 100);
        return string.Create(CultureInfo.InvariantCulture, $"{quantity} <size=8>({og_quantity}+{more}%)</size>");
    }

    public override void Fulfill()
    {
        int quantity = Quantity;
        var monster = HasBonus() ? CreateBonus() : null;
        Profile.AddGems(quantity, SourcesAndSinks.IAP);
        if (monster != null) Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.IAP, ignore_limit: true);
        bonus_character = CharacterRarity.NONE;
        promotion_runner.OnFulfill(this);
    }

    private int? GetPromotedQuantity() =>
        promotion_runner.GetActivePromotionForCategory(Category) is GemPromotion { GetQuantity: { } get_quantity } ? get_quantity(this) : null;

    private CharacterInstance CreateBonus()
    {
        List<CharacterDef> kinds = [.. CharacterDefStore.GetOfRarity(bonus_character).Values
            .Where(static def => !CharacterDataHelpers.IsDummy(def.personality) && def.first_dimension >= 0 && def.tribe != CharacterTribe.ACCURSED)];
        return Profile.CreateCharacter(Util.Choose(kinds), is_clean: false, level: 1, null);
    }
}
