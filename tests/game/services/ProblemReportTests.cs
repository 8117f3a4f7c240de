/*
 * Checks when a problem report is written and that it gives nothing away about the player. Fail
 * logs an exception whose text holds the home folder and lets the host run, and the tests then
 * look for ZIP archives under reports/ in the in-memory storage. Creating the reporter in the
 * constructor comes first, because it has to be there when an error is logged.
 */
using System.IO.Compression;
using System.Text;
using Engine;
using Vostle;

namespace Tests;

public sealed class ProblemReportTests : ProfileFixture
{
    private static readonly string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    private MemoryFiles Disk => (MemoryFiles)Storage.Files;

    private IEnumerable<string> Reports => Disk.All.Keys.Where(static name => name.StartsWith("reports/"));

    public ProblemReportTests() => _ = QVErrorReporter.instance;

    private void Fail(string message)
    {
        host.ExpectError(message);
        Log.Error(new InvalidOperationException($"{message} in {home}/games"));
        host.Run(0.1f);
    }

    [Fact]
    public void One_exception_a_minute_is_noted_without_who_the_player_is()
    {
        (Data.save_session_id, Data.last_used_auth_code, Data.last_username) = ("SECRET1", "SECRET2", "SECRET3");
        Data.gold = 4711;
        // Collects the log as well, since the home folder must be missing there and not only in
        // the archive.
        string written = "";
        Log.Written += (message, stack, _) => written += message + stack;
        Log.Warning("no exception");
        host.ExpectError("only a message");
        Log.Error("only a message");
        host.Run(0.1f);
        Assert.Empty(Reports);

        Fail("first");
        // Comes within the same minute as the first and is dropped; Single in the next step would
        // fail on a second report.
        Fail("second");
        var (name, bytes) = Disk.All.Single(static file => file.Key.StartsWith("reports/"));
        using var archive = new ZipArchive(new MemoryStream(bytes));
        Assert.Equal(["report.json", "save.json", "screenshot.png", "thumbnail.png"], archive.Entries.Select(static entry => entry.Name));
        string Read(string entry) => new StreamReader(archive.GetEntry(entry)!.Open(), Encoding.UTF8).ReadToEnd();
        string text = Read("report.json"), save = Read("save.json");
        Assert.Contains("first in ~/games", text);
        Assert.Contains("\"dimensions\":{\"type\":\"exception\",\"version\":\"" + App.Version, text);
        Assert.Contains("4711", save);
        Assert.DoesNotContain("SECRET", text + save);
        Assert.DoesNotContain(home, text + save + written);

        host.Run(61, 0.1f);
        Fail("third");
        Assert.Equal(2, Reports.Count());
        // Twelve more reports would make 14, all more than a minute apart, so only the limit of 10
        // can hold them back.
        for (int i = 0; i < 12; i++)
        {
            host.Run(61, 0.1f);
            QVErrorReporter.SendReport("impossible", new Dictionary<string, string> { ["type"] = "exploratory" });
        }
        Assert.Equal(10, Reports.Count());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_kept_of_whom_has_not_agreed(bool has_opted_out)
    {
        // One case has never agreed; the other has agreed and then opted out, which must weigh
        // more than the earlier consent.
        Data.has_given_gdpr_consent = has_opted_out;
        if (has_opted_out) DataConsent.OptOut();
        Fail("a fault");
        Assert.Empty(Reports);
    }

    [Fact]
    public void A_save_that_leaves_the_device_tells_nothing_of_its_owner()
    {
        (Data.save_session_id, Data.last_used_auth_code, Data.last_username) = ("SECRET1", "SECRET2", "SECRET3");
        Assert.DoesNotContain("SECRET", SaveCode.Decode(SaveCode.Encode(Data)));
        // The names are removed from the encoded save only; the running game must keep its own.
        Assert.Equal("SECRET3", Data.last_username);
    }
}
