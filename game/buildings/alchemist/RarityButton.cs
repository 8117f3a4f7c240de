using Engine;

namespace Vostle;

/// <summary>Begins the choice of monsters of one rarity. It isn't there while the machine doesn't take them, and grey while there are too few.</summary>
public sealed class RarityButton : Component, IFrame
{
    private bool is_taken;
    private int num;

    public CharacterRarity rarity;
    public QVButton button;
    public Label num_text;
    public Group group;

    public void Sync(AlchemistImpl alchemist)
    {
        (is_taken, num) = (alchemist.CanRarify(rarity), alchemist.GetRarifierRecipe(rarity)!.num);
        (group.Alpha, group.TakesTouches) = (is_taken ? 1 : 0, is_taken);
        num_text.SetNumber(num);
        Frame(0);
    }

    /// <summary>The team goes on catching monsters while the page is open.</summary>
    public void Frame(float dt) => button.Interactable = is_taken && HasSpare(num);

    private bool HasSpare(int num)
    {
        var profile = VostleUtil.GetProfile();
        foreach (var monster in profile.data.character_inventory)
            if (monster.def.rarity == rarity && profile.CanSpare(monster) && --num <= 0) return true;
        return false;
    }
}
