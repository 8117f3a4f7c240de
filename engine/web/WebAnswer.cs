/*
 * Carries the result of a web request, with a missing body turned into an empty one so that
 * readers need no null check.
 */
using System.Text;

namespace Engine;

/// <summary>Status 0 when no answer came: no connection, time-out, refused address.</summary>
public sealed class WebAnswer(int status, byte[]? body = null)
{
    public WebAnswer(int status, string text) : this(status, Encoding.UTF8.GetBytes(text)) { }

    public int Status { get; } = status;
    public byte[] Body { get; } = body ?? [];
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Only 200 counts; another success status such as 204 does not.
    /// </summary>
    public bool IsOk => Status == 200;

    public string Text => Encoding.UTF8.GetString(Body);
}
