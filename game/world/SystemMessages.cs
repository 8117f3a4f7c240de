using Engine;

namespace Vostle;

/// <summary>Short lines on the screen about where the party is.</summary>
public sealed class SystemMessages : Component
{
    public void AddMessage(string message) { }

    public void Clear() { }
}
