/*
 * Checks that Web.Send hands its answer to a callback during a later frame, and that failures
 * arrive as answers with status 0. Callbacks collect into the shared list of answers, and a test
 * runs host frames until they are due. Most requests go to handlers registered with host.Web.On or
 * Web.Serve, inside the process. The last test sets Web.Outside to a Network and talks to a small
 * server on the loopback address.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using WebRequest = Engine.WebRequest;

namespace Tests;

public sealed class WebTests : IDisposable
{
    private const string Address = "https://example.org/time";

    private readonly Host host = Host.Headless();
    private readonly List<WebAnswer> answers = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_answer_comes_once_in_a_later_frame()
    {
        host.Web.On("/time", request => new(200, request.Method + request.Text));
        var call = Web.Send(new("POST", Address) { Body = "!"u8.ToArray() }, answers.Add);
        // Even a handler that can reply at once must not call back from within Send.
        Assert.Empty(answers);
        host.Frame();
        // The second frame would reveal an answer that is delivered twice.
        host.Frame();
        Assert.Equal("POST!", Assert.Single(answers).Text);
        Assert.Same(answers[0], call.Answer);
    }

    [Theory]
    [InlineData("https://nobody.example/")]
    [InlineData("http://example.org/time")]
    [InlineData("file:///etc/passwd")]
    [InlineData("nonsense")]
    public void Nobody_there_is_an_answer_too(string address)
    {
        // The second address differs from the one used above only in its scheme, and still gets
        // status 0 although this handler matches its host.
        host.Web.On("example.org", _ => new(200));
        Web.Send(new("GET", address), answers.Add);
        host.Frame();
        Assert.Equal(0, Assert.Single(answers).Status);
    }

    [Fact]
    public void A_server_that_fails_or_never_answers_is_given_up()
    {
        Web.Serve("silent", new Silent());
        host.Web.On("broken", _ => throw new InvalidOperationException());
        Web.Send(new("GET", "https://broken/"), answers.Add);
        // Silent doesn't react to its cancellation token either, so the request has to end by its
        // own time-out.
        Web.Send(new("GET", "https://silent/") { TimeOut = TimeSpan.FromMilliseconds(20) }, answers.Add);
        // The time-out runs in real time, so a fixed number of quick frames could be over too
        // soon.
        WaitFor(2);
        Assert.All(answers, answer => Assert.Equal(0, answer.Status));
    }

    [Fact]
    public void Nobody_hears_of_an_answer_after_the_owner_is_gone()
    {
        // Silent is used here merely as a component that can own the call.
        var owner = Templates.Place(new SceneObject("owner") { new Silent() });
        var call = Web.Send(new("GET", Address), answers.Add, owner.Get<Silent>());
        Objects.DestroyNow(owner);
        host.Frame();
        // Without an owner, a request that nobody serves still brings an answer of status 0, so an
        // empty list shows that the callback was dropped.
        Assert.Empty(answers);
        Assert.True(call.IsOver);
    }

    [Fact]
    public async Task The_real_network_carries_headers_and_bodies()
    {
        Web.Outside = new Network();
        // Port 0 lets the system pick a free one, which the request below reads from
        // LocalEndpoint.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        string asked = "";
        var served = Task.Run(() =>
        {
            using var connection = server.AcceptTcpClient().GetStream();
            // Headers and body may come in separate pieces, so the server reads on until the
            // body's last word has arrived, and only then replies.
            byte[] buffer = new byte[4096];
            while (!asked.EndsWith("hello", StringComparison.Ordinal)) asked += Encoding.ASCII.GetString(buffer, 0, connection.Read(buffer));
            connection.Write("HTTP/1.1 302 Found\r\nLocation: /other\r\nDate: Sat, 10 Jan 2026 12:00:00 GMT\r\nContent-Length: 2\r\n\r\nhi"u8);
        }, TestContext.Current.CancellationToken);
        Web.Send(new("POST", $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/x")
        {
            Body = "hello"u8.ToArray(),
            Headers = { ["x-api-key"] = "k", ["Content-Type"] = "application/json; charset=utf-8" },
        }, answers.Add);
        WaitFor(1);
        // Makes sure that the server task has finished with asked before it is read here, and
        // brings up any exception thrown in it.
        await served;

        // The redirect is handed over as it came and not followed, and a header is found whatever
        // the case of its name.
        Assert.Equal((302, "hi", "Sat, 10 Jan 2026 12:00:00 GMT"), (answers[0].Status, answers[0].Text, answers[0].Headers["date"]));
        Assert.StartsWith("POST /x HTTP/1.1", asked);
        Assert.Contains("x-api-key: k\r\n", asked);
        Assert.Contains("Content-Type: application/json; charset=utf-8\r\n", asked);
        Assert.Contains("Content-Length: 5\r\n", asked);
    }

    /// <summary>
    /// Runs frames until enough answers are in, since they are delivered only in frames. It gives
    /// up after 1000 rounds of 5 milliseconds, at least 5 seconds, and the final check then fails.
    /// </summary>
    private void WaitFor(int count)
    {
        for (int i = 0; i < 1000 && answers.Count < count; i++)
        {
            Thread.Sleep(5);
            host.Frame();
        }
        Assert.Equal(count, answers.Count);
    }

    private sealed class Silent : Component, IWebServer
    {
        /// <summary>
        /// The task's source is dropped without a result, so the task stays unfinished for good.
        /// </summary>
        public Task<WebAnswer> Answer(WebRequest request, CancellationToken stop) => new TaskCompletionSource<WebAnswer>().Task;
    }
}
