using Engine;

namespace Vostle;

/// <summary>Begins the choice of monsters of one rarity. It isn't there while the machine doesn't take them, and grey while there are too few.</summary>
public sealed class RarityButton : Component
{
    public CharacterRarity rarity;
    public QVButton button;
    public Label num_text;
    public Group group;

    public void Sync(AlchemistImpl alchemist)
    {
        bool is_taken = alchemist.CanRarify(rarity);
        (group.Alpha, group.TakesTouches) = (is_taken ? 1 : 0, is_taken);
        int num = alchemist.GetRarifierRecipe(rarity)!.num;
        num_text.SetNumber(num);
        button.Interactable = is_taken && HasSpare(num);
    }

    private bool HasSpare(int num)
    {
        var profile = VostleUtil.GetProfile();
        foreach (var monster in profile.data.character_inventory)
            if (monster.def.rarity == rarity && profile.CanSpare(monster) && --num <= 0) return true;
        return false;
    }
}
