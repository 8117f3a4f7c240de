/*
 * Drives the cloud save over a real HTTPS connection. The constructor points VOSTLE_GATEWAY at the
 * test's own server, and Start then builds a headless game whose outside network either trusts
 * that server's certificate or does not. Answers arrive in real time, so WaitFor and WaitUntil
 * alternate short sleeps with frames until the callback has run.
 */
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class GatewayOverHttpsTests : IDisposable
{
    private readonly HttpsGateway server = new();

    public GatewayOverHttpsTests() => Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", server.Address);

    /// <summary>
    /// The variable belongs to the whole process, so it must be cleared or a later test could read
    /// an address that nobody serves any more.
    /// </summary>
    public void Dispose()
    {
        Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", null);
        server.Dispose();
    }

    /// <summary>A game with a data folder of its own.</summary>
    private (Host, CloudSavior) Start(bool isTrusted = true)
    {
        var host = Host.Headless();
        Web.Outside = isTrusted ? server.Client() : new Network();
        var savior = Templates.Place(new SceneObject("cloud") { new CloudSavior() }).Get<CloudSavior>()!;
        host.Frame();
        return (host, savior);
    }

    private static (bool, string) WaitFor(Host host, Action<Action<bool, string>> call)
    {
        (bool, string)? answer = null;
        call((success, text) => answer = (success, text));
        WaitUntil(host, () => answer != null);
        return answer!.Value;
    }

    /// <summary>
    /// Gives up after 2000 rounds of at least 5 ms, about ten seconds, and then fails on the
    /// assertion instead of hanging.
    /// </summary>
    private static void WaitUntil(Host host, Func<bool> test)
    {
        for (int i = 0; i < 2000 && !test(); i++)
        {
            Thread.Sleep(5);
            host.Frame();
        }
        Assert.True(test());
    }

    [Fact]
    public void A_save_moves_between_two_data_folders()
    {
        var (old_host, old_savior) = Start();
        string code;
        using (old_host)
        {
            VostleUtil.GetProfile().data.gold = 4711;
            // Before that, not even the time is asked.
            VostleUtil.GetProfile().data.has_given_gdpr_consent = true;
            (bool success, code) = WaitFor(old_host, old_savior.GetSaveTransferCode);
            Assert.True(success);
            WaitUntil(old_host, () => QVTime.instance.NetworkNowSecs > 0);
        }
        // The first game is disposed by now and this one has a data folder of its own, so the 4711
        // gold has to come through the gateway.
        var (new_host, new_savior) = Start();
        using (new_host)
        {
            Assert.Equal((false, "10002"), WaitFor(new_host, done => new_savior.UseSaveTransferCode("ABCDEFGH", done)));
            var (success, save) = WaitFor(new_host, done => new_savior.UseSaveTransferCode(code, done));
            Assert.True(success);
            Assert.Equal("4711", (string)JsonNode.Parse(save)!["gold"]!);
        }
    }

    [Fact]
    public void A_strange_certificate_is_refused()
    {
        var (host, savior) = Start(isTrusted: false);
        using (host) Assert.Equal((false, "failed to authenticate on server"), WaitFor(host, savior.CheckSaveExists));
    }
}
