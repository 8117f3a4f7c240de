namespace Engine;

/// <summary>The network of a test: only what the test answers can be reached.</summary>
public sealed class TestWeb : IWebServer
{
    private readonly List<(string Part, Func<WebRequest, WebAnswer> Answer)> answers = [];

    /// <summary>Every request that came here, in order.</summary>
    public List<WebRequest> Sent { get; } = [];

    /// <summary>Answers all requests whose address contains this, also in place of a part of the game. The last word counts.</summary>
    public void On(string part, Func<WebRequest, WebAnswer> answer) => answers.Insert(0, (part, answer));

    internal bool Knows(WebRequest request) => answers.Exists(one => request.Address.Contains(one.Part));

    public Task<WebAnswer> Answer(WebRequest request, CancellationToken stop)
    {
        Sent.Add(request);
        var found = answers.Find(one => request.Address.Contains(one.Part));
        return Task.FromResult(found.Answer?.Invoke(request) ?? new(0));
    }
}
