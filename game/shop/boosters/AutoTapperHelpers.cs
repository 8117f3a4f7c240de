/*
 * Answers for the auto tapper's levels: 5 is the highest, and prices follow the gold booster.
 */
namespace Vostle;

public static class AutoTapperHelpers
{
    public static bool IsMaxLevel(int level) => level > 4;

    public static int GetPrice(int level) => GoldBoosterHelpers.GetPrice(level);
}
