namespace Vostle;

public static partial class DropBoosterHelpers
{
    public static float GetBoost(int level) => GoldBoosterHelpers.GetBoost(level);
}
