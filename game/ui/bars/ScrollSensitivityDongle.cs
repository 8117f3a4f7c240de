using Engine;

namespace Vostle;

/// <summary>A list that the mouse wheel must not move.</summary>
public sealed class ScrollSensitivityDongle : Component
{
    protected override void Started() => Get<ScrollView>()!.WheelSensitivity = 0;
}
