using Engine;

namespace Vostle;

public sealed class WarpTutorial() : Tutorial("warps")
{
    protected override IEnumerator<Wait> DoRun() { yield break; }
}
