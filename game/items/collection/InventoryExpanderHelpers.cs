namespace Vostle;

/// <summary>The levels by which the bag grows for gems.</summary>
public static class InventoryExpanderHelpers
{
    private static readonly (int price, int extra_slots)[] levels = [(0, 0), (50, 3), (100, 4), (200, 5), (300, 6), (500, 7)];

    /// <summary>The levels of the barracks that bring more room.</summary>
    private static readonly int[] barracks_levels = [1, 4, 9];

    public static int GetPrice(int level) => IsLevel(level) ? levels[level].price : 0;

    public static int GetExtraSlotsForLevel(int level) => IsLevel(level) ? levels[level].extra_slots : 0;

    public static bool IsMaxLevel(int level) => level >= levels.Length - 1;

    /// <summary>The next level of the barracks that brings more room, or -1.</summary>
    public static int GetNextBarracksLevel(int barracks_level) =>
        Array.Find(barracks_levels, level => level > barracks_level) is > 0 and var next ? next : -1;

    private static bool IsLevel(int level) => level >= 0 && level < levels.Length;
}
