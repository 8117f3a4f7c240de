namespace Vostle;

public static class GoldBoosterHelpers
{
    /// <summary>The factor of a booster of this level.</summary>
    public static float GetBoost(int level) => level switch
    {
        1 => 1.3f,
        2 => 1.5f,
        3 => 1.7f,
        4 => 1.85f,
        5 => 2,
        _ => 1,
    };

    /// <summary>The price of a level in gems: 0 for the first one, which costs money.</summary>
    public static int GetPrice(int level) => level switch
    {
        >= 2 and <= 4 => 100 * (level - 1),
        5 => 500,
        _ => 0,
    };
}
