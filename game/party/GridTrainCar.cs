using Engine;

namespace Vostle;

/// <summary>The mark on the ground where one member of a party stands.</summary>
public sealed class GridTrainCar : Component
{
    public int direction = 1;
}
