namespace Vostle;

/// <summary>An error that the gateway sends back.</summary>
internal sealed class GatewayException(int code, string message, string payload = "") : Exception(message)
{
    public const int Conflict = 10000, SessionExpired = 10001, NotFound = 10002, Refused = 10003;

    public int Code { get; } = code;
    public string Payload { get; } = payload;
}
