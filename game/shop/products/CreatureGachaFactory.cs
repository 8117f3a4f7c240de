namespace Vostle;

public static class CreatureGachaFactory
{
    /// <summary>Makes a box with so many capsules of each rarity. Once it is empty it stays so until somebody fills it.</summary>
    public static Gachapon CreateBox(int common, int rare, int epic, int legendary, int master)
    {
        var box = new Gachapon(false);
        box.Add(new((int)CharacterRarity.COMMON, common));
        box.Add(new((int)CharacterRarity.RARE, rare));
        box.Add(new((int)CharacterRarity.EPIC, epic));
        box.Add(new((int)CharacterRarity.LEGENDARY, legendary));
        box.Add(new((int)CharacterRarity.MASTER, master));
        return box;
    }
}
