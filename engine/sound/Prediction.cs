namespace Engine;

/// <summary>What packing and unpacking must agree on: how the next sample is guessed and how coarse the steps are.</summary>
internal static class Prediction
{
    public const int Kinds = 4, Steps = 64;

    // Every guess leaks a little, so that a rounding error dies away.
    private static readonly float[] last = [0, 0.94f, 1.8f, 1.93f], before = [0, 0, -0.85f, -0.95f];
    private static readonly float[] steps = [.. Enumerable.Range(0, Steps).Select(i => MathF.Pow(2, i / 4f) / 32768)];

    public static float Guess(int kind, float last, float before) => Prediction.last[kind] * last + Prediction.before[kind] * before;

    public static float Step(int index) => steps[index];
}
