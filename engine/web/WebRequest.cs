using System.Text;

namespace Engine;

/// <summary>HEAD, GET or POST to an address. Only https leaves this machine.</summary>
public sealed class WebRequest(string method, string address)
{
    public string Method { get; } = method;
    public string Address { get; } = address;
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    public byte[]? Body { get; init; }
    public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(10);

    public string Text => Encoding.UTF8.GetString(Body ?? []);
}
