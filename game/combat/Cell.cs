namespace Vostle;

/// <summary>A number that timed effects bend without touching its base value. Who adds a modifier removes it.</summary>
public sealed class Cell(float value)
{
    public float value = value;
    public readonly List<Func<float, float>> modifiers = [];

    public float GetValue()
    {
        float result = value;
        foreach (var modifier in modifiers) result = modifier(result);
        return result;
    }
}
