using System.Runtime.CompilerServices;
using Engine;

namespace Vostle;

/// <summary>Where a level lies between the first and the last one, at the share <paramref name="t"/> of the way.</summary>
public delegate double TweenDelegate(double t, double start, double end);

public delegate double RoundDelegate(double value);

public delegate AchievementRewards RewardDelegate(long level_idx);

/// <summary>Makes the levels of a quest: a curve between two numbers, in round steps, each worth more than the last.</summary>
public static class AchievementLevelGenerator
{
    public static List<AchievementLevelDef> Generate(
        long starting_value, long ending_value, int num_levels, TweenDelegate tween, RoundDelegate round, RewardDelegate reward,
        [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        var levels = new List<AchievementLevelDef>();
        for (int i = 0; i < num_levels; i++)
        {
            double value = tween(num_levels > 1 ? (float)i / (num_levels - 1) : 0, starting_value, ending_value);
            if (i > 0 && i < num_levels - 1)
            {
                value = round(value);
                if (value <= levels[^1].requirement)
                    throw new InvalidOperationException(
                        $"all achievement levels must remain monotonically increasing after rounding: {Path.GetFileName(file)}, line {line}");
            }
            levels.Add(new((long)value, reward(i)));
        }
        return levels;
    }

    // RealSlow and Slow take the last value for the distance to it until they reach it. The levels were tuned to what comes out.

    public static double RealSlow(double t, double b, double c) => t >= 1 ? c
        : b + c * (0.995000000000005 * Math.Pow(t, 5) - 1.13589693206961e-14 * Math.Pow(t, 4) + 1.13624387676481e-14 * Math.Pow(t, 3)
            - 5.67948466034807e-15 * t * t + 0.00500000000000114 * t);

    public static double Slow(double t, double b, double c) => t >= 1 ? c : b + c * (0.95 * Math.Pow(t, 5) - 1.11022302462516e-16 * Math.Pow(t, 4) + 0.05 * t);

    public static double Linear(double t, double b, double c) => Ease(EaseKind.Linear, t, b, c);
    public static double InSine(double t, double b, double c) => Ease(EaseKind.InSine, t, b, c);
    public static double OutSine(double t, double b, double c) => Ease(EaseKind.OutSine, t, b, c);
    public static double InQuad(double t, double b, double c) => Ease(EaseKind.InQuad, t, b, c);
    public static double OutQuad(double t, double b, double c) => Ease(EaseKind.OutQuad, t, b, c);
    public static double InOutQuartic(double t, double b, double c) => Ease(EaseKind.InOutQuart, t, b, c);
    public static double InOutCirc(double t, double b, double c) => Ease(EaseKind.InOutCirc, t, b, c);

    private static double Ease(EaseKind kind, double t, double b, double c) => (float)b + ((float)c - (float)b) * Engine.Ease.Value(kind, (float)t);

    public static double PowersOf10(double value) => Math.Pow(10, (int)Math.Log10(value));
    public static double Fives(double value) => (int)(value / 5) * 5;
    public static double Threes(double value) => (int)(value / 3) * 3;

    private static long Gems(long i) => i switch { < 0 => 0, 0 => 4, < 4 => 3 * i + 3, _ => 20 };

    public static AchievementRewards PureGems(long i) => new(0, Gems(i));
    public static AchievementRewards PureGold(long i) => new(Gems(i) * 10_000, 0);
    public static AchievementRewards GemsAndGold(long i) => new(Gems(i) * 10_000 / 2, Gems(i) / 2);

    // Special quests are worth twice as much.

    public static AchievementRewards SpeshoGemsAndGold(long i) => new(GemsAndGold(i).gold * 2, GemsAndGold(i).gems * 2);
    public static AchievementRewards SpeshoGems(long i) => new(0, Gems(i) * 2);
    public static AchievementRewards SpeshoGold(long i) => new(Gems(i) * 20_000, 0);
}
