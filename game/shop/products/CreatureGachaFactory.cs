namespace Vostle;

public static class CreatureGachaFactory
{
    /// <summary>How many capsules of each rarity are in it. It stays empty until somebody fills it.</summary>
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
