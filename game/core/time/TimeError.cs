namespace Vostle;

/// <summary>How a request for the network's time ended.</summary>
public enum TimeError
{
    NONE     = 0,
    NETWORK  = 1,
    WRONG    = 2,
    THROTTLE = 3,
}
