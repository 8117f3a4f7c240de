using Engine;

namespace Vostle;

/// <summary>Notices when the party gets no further.</summary>
public sealed class StalemateDetector : Component
{
    public bool is_stalemated;
}
