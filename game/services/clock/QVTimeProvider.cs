namespace Vostle;

/// <summary>Hands the network's clock to schedulers.</summary>
public sealed class QVTimeProvider : ITimeProvider
{
    public double GetTime() => QVTime.instance.NetworkNowSecs;
}
