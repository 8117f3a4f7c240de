using Engine;

namespace Vostle;

/// <summary>Runs routines that must outlive whoever starts them.</summary>
public sealed class RoutineHost : Component;
