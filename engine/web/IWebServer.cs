namespace Engine;

/// <summary>Answers requests: the network, a part of the game that plays a server, or a test.</summary>
public interface IWebServer
{
    /// <summary>May fail or never end; whoever asked gets an answer all the same.</summary>
    Task<WebAnswer> Answer(WebRequest request, CancellationToken stop);
}
