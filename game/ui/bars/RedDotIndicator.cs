using Engine;

namespace Vostle;

/// <summary>Says that something waits for the player.</summary>
public sealed class RedDotIndicator : Component
{
    public void SetAlertType(AlertType type) { }

    public void SetActive(bool val, bool bounce) { }
}
