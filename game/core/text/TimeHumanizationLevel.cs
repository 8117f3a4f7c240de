namespace Vostle;

/// <summary>How spans below <c>ceiling</c> seconds are worded.</summary>
public struct TimeHumanizationLevel(int ceiling, string format)
{
    public int ceiling = ceiling;
    public string format = format;
}
