namespace Vostle;

/// <summary>A unit of <c>value</c> seconds; "$" and its name stand for the count in a format.</summary>
public readonly struct TimeUnit(int value, string name)
{
    public readonly int value = value;
    public readonly string name = name;
}
