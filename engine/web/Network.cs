using System.Net;
using System.Net.Http.Headers;

namespace Engine;

/// <summary>The real network.</summary>
public sealed class Network : IWebServer
{
    private readonly HttpClient client;

    public Network() : this(new SocketsHttpHandler()) { }

    /// <summary>With a handler of one's own, say for a certificate that only a test trusts.</summary>
    public Network(SocketsHttpHandler handler)
    {
        // A redirection would carry keys in headers to a stranger.
        handler.AllowAutoRedirect = false;
        handler.UseCookies = false;
        handler.AutomaticDecompression = DecompressionMethods.All;
        client = new(handler) { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 64 << 20 };
    }

    /// <summary>On another thread from the start: looking for a proxy alone can take longer than a frame.</summary>
    public Task<WebAnswer> Answer(WebRequest request, CancellationToken stop) => Task.Run(() => Ask(request, stop), stop);

    private async Task<WebAnswer> Ask(WebRequest request, CancellationToken stop)
    {
        using var message = new HttpRequestMessage(new(request.Method), request.Address);
        if (request.Body != null) message.Content = new ByteArrayContent(request.Body);
        foreach (var (name, value) in request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value)) message.Content?.Headers.TryAddWithoutValidation(name, value);

        using var response = await client.SendAsync(message, stop);
        var answer = new WebAnswer((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync(stop));
        Take(response.Headers);
        Take(response.Content.Headers);
        return answer;

        void Take(HttpHeaders headers)
        {
            foreach (var (name, values) in headers) answer.Headers[name] = string.Join(", ", values);
        }
    }
}
