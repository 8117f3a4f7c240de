/*
 * Gives the drop booster the same factors and prices as the gold booster.
 */
namespace Vostle;

public static class DropBoosterHelpers
{
    public static float GetBoost(int level) => GoldBoosterHelpers.GetBoost(level);

    public static int GetPrice(int level) => GoldBoosterHelpers.GetPrice(level);
}
