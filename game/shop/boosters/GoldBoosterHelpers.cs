namespace Vostle;

public static partial class GoldBoosterHelpers
{
    public static float GetBoost(int level) => level switch
    {
        1 => 1.3f,
        2 => 1.5f,
        3 => 1.7f,
        4 => 1.85f,
        5 => 2,
        _ => 1,
    };
}
