using Engine;

namespace Vostle;

/// <summary>The mark on the ground where one member of a party stands.</summary>
public sealed class GridTrainCar : Component
{
    // Neighbours stand a little higher and lower, so that nobody hides the next.
    private const float even_height = 0.475f, odd_height = 0.375f;

    public int direction = 1;

    public void Init(int idx, float x, int direction)
    {
        this.direction = direction;
        Owner.Position = new(x, idx % 2 == 0 ? even_height : odd_height);
        Owner.ScaleX = direction;
    }
}
