using Engine;

namespace Vostle;

/// <summary>Keeps the mouse wheel from moving the list on its object.</summary>
public sealed class ScrollSensitivityDongle : Component
{
    protected override void Started() => Get<ScrollView>()!.WheelSensitivity = 0;
}
