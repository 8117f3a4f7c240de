using Engine;

namespace Vostle;

/// <summary>Whoever sits before the screen.</summary>
public static partial class EngineUtil
{
    private const float longest_frame = 0.25f;

    /// <summary>How long one could look at this frame: of the machine's sleep only a moment.</summary>
    public static float SeenDt => MathF.Min(Clock.RealDt, longest_frame);

    /// <summary>This press is one of several quick ones, which were meant for what stood there before.</summary>
    public static bool IsTappingFast => Input.Touches is [.., { Taps: > 1 }];
}
