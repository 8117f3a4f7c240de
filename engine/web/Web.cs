namespace Engine;

/// <summary>Web requests, answered on the main thread.</summary>
public static class Web
{
    private static readonly Dictionary<string, IWebServer> inside = [];
    private static readonly HashSet<string> silent = [];
    private static int game;

    static Web() => Host.OnReset(static () =>
    {
        inside.Clear();
        silent.Clear();
        Outside = new Network();
        game++;
    });

    /// <summary>Answers everything that no part of the game answers itself.</summary>
    public static IWebServer Outside { get; set; } = new Network();

    /// <summary>Requests to this host are answered by a part of the game.</summary>
    public static void Serve(string host, IWebServer server) => inside[host] = server;

    /// <summary>
    /// Calls <paramref name="done"/> exactly once, in a later frame, also when no answer comes;
    /// never once <paramref name="owner"/> is gone.
    /// </summary>
    public static WebCall Send(WebRequest request, Action<WebAnswer>? done = null, Component? owner = null)
    {
        var call = new WebCall();
        _ = Run(request, call, done, owner);
        return call;
    }

    private static async Task Run(WebRequest request, WebCall call, Action<WebAnswer>? done, Component? owner)
    {
        int started = game;
        var (answer, problem) = await Ask(request);
        // An answer to a game that has ended means nothing to the next one.
        if (started != game) return;
        MainThread.Post(() =>
        {
            Note(request.Address, problem);
            call.Answer = answer;
            if (owner is null || owner.Exists()) done?.Invoke(answer);
        });
    }

    /// <summary>To be without a network is normal: it is said once, and again only after it had come back.</summary>
    private static void Note(string address, string problem)
    {
        string host = Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Host : address;
        if (problem == "") silent.Remove(host);
        else if (silent.Add(host)) Log.Warning($"No answer from {host}: {problem}");
    }

    private static async Task<(WebAnswer, string Problem)> Ask(WebRequest request)
    {
        if (!Uri.TryCreate(request.Address, UriKind.Absolute, out var address) || !IsSafe(address)) return (new(0), "no https address");
        using var stop = new CancellationTokenSource(request.TimeOut);
        try { return (await ServerFor(request, address).Answer(request, stop.Token).WaitAsync(stop.Token), ""); }
        catch (Exception e) { return (new(0), e.Message); }
    }

    private static bool IsSafe(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback;

    private static IWebServer ServerFor(WebRequest request, Uri address) =>
        Outside is TestWeb test && test.Knows(request) ? test : inside.GetValueOrDefault(address.Host, Outside);
}
