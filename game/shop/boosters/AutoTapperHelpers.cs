namespace Vostle;

public static partial class AutoTapperHelpers
{
    public static bool IsMaxLevel(int level) => level > 4;
}
