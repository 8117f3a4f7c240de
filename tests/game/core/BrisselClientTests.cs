/*
 * Checks how BrisselClient sends a call and tells its outcome, against a web that the host plays.
 * Call starts a request and both callbacks write one line into `heard`; an answer arrives with the
 * next frame, whereas a refusal for too many calls is told at once.
 */
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class BrisselClientTests : HostFixture
{
    private readonly List<string> heard = [];
    private readonly BrisselClient client;

    public BrisselClientTests() =>
        client = new("https://server.example/default/save", "secret", Templates.Place(new SceneObject("host") { new Blackboard() }).Get<Blackboard>()!);

    private void Call() => client.CallRemoteMethod("save", new { user_id = "u", force = 1 },
        success => heard.Add($"{success.id} ok {success.result.ToJsonString()}"),
        failure => heard.Add(failure is null ? "none" : $"{failure.id} {failure.error.code} {failure.error.message}{failure.error.data}"));

    /// <summary>
    /// A missing or null result is told as {}, and an error wins over a result in the same answer.
    /// A body that cannot be read gives the failure "reqid", while status 500 gives a null failure
    /// whatever the body says.
    /// </summary>
    [Theory]
    [InlineData(200, """{"id":"0","result":{"a":1}}""", """0 ok {"a":1}""")]
    [InlineData(200, """{"id":"0","result":{}}""", "0 ok {}")]
    [InlineData(200, """{"id":"0","result":null,"error":null}""", "0 ok {}")]
    [InlineData(200, """{"id":"0","result":{},"error":{"code":10001,"message":"old","data":null}}""", "0 10001 old")]
    [InlineData(200, "", "reqid 0 Unable to parse response")]
    [InlineData(200, "[1]", "reqid 0 Unable to parse response")]
    [InlineData(200, """{"id":"0","error":{"code":"much"}}""", "reqid 0 Unable to parse response")]
    [InlineData(500, """{"error":{"code":1}}""", "none")]
    public void An_answer_is_told_once(int status, string body, string expected)
    {
        host.Web.On("/default/save", _ => new(status, body));
        Call();
        host.Frame();
        Assert.Equal([expected], heard);
    }

    [Fact]
    public void A_failing_callback_is_not_called_twice()
    {
        host.Web.On("/default/save", _ => new(200, "{}"));
        // The callback throws the kind of exception that bad JSON would raise. It must not be
        // taken for an unreadable answer, or the failure callback would run as well.
        client.CallRemoteMethod("save", new { }, _ => throw new System.Text.Json.JsonException("mine"), _ => heard.Add("failure"));
        host.ExpectError("mine");
        host.Frame();
        Assert.Empty(heard);
    }

    [Fact]
    public void Calls_are_numbered_and_throttled()
    {
        // The answer repeats the id of its request. The clone is needed because a JsonNode can
        // have only one parent.
        host.Web.On("/default/save", request => new(200, new JsonObject { ["id"] = JsonNode.Parse(request.Text)!["id"]!.DeepClone() }.ToJsonString()));
        for (int i = 0; i < 5; i++) Call();
        // Four calls are let through and the fifth is refused. The one after 19.9 seconds is
        // refused too, the one after 20.1 goes out.
        Assert.Equal(["reqid 0 Too much heat"], heard);
        client.Step(19.9f);
        Call();
        client.Step(0.2f);
        Call();
        host.Frame();
        // The two refusals are skipped. The last call has id 4, so refused calls use up no number.
        Assert.Equal(["0 ok {}", "1 ok {}", "2 ok {}", "3 ok {}", "4 ok {}"], heard.Skip(2));

        var sent = host.Web.Sent[0];
        Assert.Equal("""{"method":"save","params":{"user_id":"u","force":1},"id":"0"}""", sent.Text);
        Assert.Equal("secret", sent.Headers["x-api-key"]);
    }
}
