using Engine;

namespace Vostle;

public sealed class FrameDelayedCaller : Component
{
    /// <summary>Calls after some frames, or at once for none. The call is lost when this component goes before.</summary>
    public void Call(int num_frames, Action fun) => Run(CallLater(num_frames, fun));

    private static IEnumerator<Wait> CallLater(int num_frames, Action fun)
    {
        for (int i = 0; i < num_frames; i++) yield return Wait.Frame;
        fun();
    }
}
