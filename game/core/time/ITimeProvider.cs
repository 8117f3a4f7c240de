namespace Vostle;

public interface ITimeProvider
{
    /// <summary>Seconds since the year 1, negative while unknown.</summary>
    double GetTime();
}
