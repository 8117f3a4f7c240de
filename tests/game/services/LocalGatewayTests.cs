/*
 * Checks the local gateway's remote calls for saving, signing in, moving a save and redeeming
 * codes, and how its store survives damage. Call sends one request through a BrisselClient, runs a
 * frame and returns the result or throws Refused, which Refusal catches to get at the error.
 * Device plays the part of a game: it holds a session and two revision numbers and puts them into
 * its requests. Several devices share the gateway of one test, and the storage tests alter
 * gateway.json between calls.
 */
using System.Text;
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class LocalGatewayTests : HostFixture
{
    /// <summary>A game on some device: a save that counts its revisions, and a session.</summary>
    private sealed class Device(LocalGatewayTests test, string user)
    {
        /// <summary>
        /// Shared by all devices, so that no two logins send the same sign-in code; a code used
        /// twice is refused.
        /// </summary>
        private static int codes;
        public int Revision, LastCloudRevision;
        public string Session = "";

        public void Login() => Session = (string)test.Call("play_login", new { user_id = user, auth_code = $"code {codes++}" })["session_id"]!;

        public string Save => Convert.ToBase64String(Encoding.UTF8.GetBytes($$"""{"revision":"{{Revision}}","last_cloud_revision":"{{LastCloudRevision}}"}"""));

        /// <summary>Plays on and makes a backup; the answer may be lost on the way.</summary>
        public void Backup(bool isAnswerLost = false)
        {
            Revision += 7;
            test.Call("save", new { user_id = user, save = Save, session_id = Session });
            if (!isAnswerLost) LastCloudRevision = Revision;
        }

        public JsonObject Call(string method) => test.Call(method, new { user_id = user, session_id = Session, save = Save });
        public JsonObject Use(string code) => test.Call("use_transfer_code", new { user_id = user, session_id = Session, code });
        /// <summary>
        /// Leaves both revision numbers alone, so the caller has to set LastCloudRevision before an
        /// ordinary backup can follow.
        /// </summary>
        public void Force() => test.Call("save", new { user_id = user, save = Save, force = 1, session_id = Session });
    }

    /// <summary>
    /// One frame has to be enough for the answer to arrive. A refusal becomes an exception, so a
    /// test that expects success needs no check of its own.
    /// </summary>
    private JsonObject Call(string method, object @params, string path = "/default/save")
    {
        JsonObject? result = null;
        RPCMessage.FailureResponse? failure = null;
        var owner = Templates.Place(new SceneObject("client") { new Blackboard() }).Get<Blackboard>()!;
        new BrisselClient(Gateway.Endpoint(path), "", owner).CallRemoteMethod(method, @params, success => result = success.result, error => failure = error);
        host.Frame();
        return result ?? throw new Refused(failure!.error);
    }

    private sealed class Refused(RPCMessage.Error error) : Exception
    {
        public RPCMessage.Error Error { get; } = error;
    }

    private static string Decode(string save) => Encoding.UTF8.GetString(Convert.FromBase64String(save));

    private static RPCMessage.Error Refusal(Action action) => Assert.Throws<Refused>(action).Error;

    [Fact]
    public void One_device_goes_on_backing_up_also_after_a_lost_answer()
    {
        var phone = new Device(this, "anna");
        phone.Login();
        Assert.Equal(0, (int)phone.Call("save_exists")["exists"]!);
        phone.Backup();
        // The three backups send revisions 7, 14 and 21 with last cloud revisions 0, 7 and 7. The
        // third one names 7 although the gateway already holds 14, and must still be accepted.
        phone.Backup(isAnswerLost: true);
        phone.Backup();
        var stored = phone.Call("save_exists");
        Assert.Equal(1, (int)stored["exists"]!);
        Assert.Contains("\"revision\":\"21\"", Decode((string)stored["existing_data"]!));
    }

    [Fact]
    public void Two_devices_of_one_player_get_into_conflict()
    {
        Device phone = new(this, "anna"), tablet = new(this, "anna");
        phone.Login();
        tablet.Login();
        phone.Backup();
        // Both devices send the same user and the same save, revision 7 after 0; only the session
        // differs, and the second one is refused. The error carries the stored save, so that the
        // player can choose.
        var error = Refusal(() => tablet.Backup());
        Assert.Equal(10000, error.code);
        Assert.Contains("\"revision\":\"7\"", Decode(error.data));

        tablet.Force();
        // The refused backup had already raised the tablet to 7, and Force stored that. Naming 7
        // as the last cloud revision lets the next backup go through as 14.
        tablet.LastCloudRevision = tablet.Revision;
        tablet.Backup();
        // Revision 14 is the current save by now, yet the save of revision 7 must still be found
        // in the file.
        Assert.Contains(error.data, Storage.ReadText("gateway.json"));
        // The phone sends 14 after 7, the very save the tablet has just stored, and is refused all
        // the same.
        Assert.Equal(10000, Refusal(() => phone.Backup()).code);
    }

    [Fact]
    public void A_save_moves_to_another_account_with_a_code()
    {
        Device old = new(this, "anna"), @new = new(this, "ben"), thief = new(this, "carl");
        foreach (var device in new[] { old, @new, thief }) device.Login();
        old.Revision = 99;
        string code = (string)old.Call("get_transfer_code")["code"]!;
        Assert.Matches("^[A-Z2-9]{8}$", code);
        Assert.Equal(old.Save, (string)@new.Use(code)["save"]!);
        // The account that has used the code may ask again, for instance after a lost answer; a
        // third account gets nothing.
        Assert.Equal(old.Save, (string)@new.Use(code)["save"]!);
        Refusal(() => thief.Use(code));
    }

    [Fact]
    public void Sessions_outlive_the_game_and_sign_in_codes_count_once()
    {
        var phone = new Device(this, "anna");
        phone.Login();
        phone.Backup();
        Assert.Equal(1, (int)phone.Call("save_exists")["exists"]!);
        phone.Session = "foreign";
        Assert.Equal(10001, Refusal(() => phone.Backup()).code);
        Call("play_login", new { user_id = "anna", auth_code = "once" });
        Refusal(() => Call("play_login", new { user_id = "anna", auth_code = "once" }));
    }

    private static string Stored(Device device) => (string)device.Call("save_exists")["existing_data"]!;

    [Theory]
    [InlineData("gateway.json")]
    [InlineData("gateway.json.bak")]
    public void A_flipped_bit_costs_no_backup(string damaged)
    {
        var phone = new Device(this, "anna");
        phone.Login();
        phone.Backup();
        string stored = Stored(phone);
        var disk = (MemoryFiles)Storage.Files;
        // Copies the dictionary but not the byte arrays in it. The loop therefore puts fresh
        // copies on the disk, or the flipped bits would pile up in the arrays meant for restoring.
        var whole = disk.All.ToDictionary();
        // The fixed seed repeats the same 300 faults on each run. The revision numbers go back
        // together with the files, since the two backups in a round raise them from 7 to 21.
        var (random, state) = (new SeededRandom(5), (phone.Revision, phone.LastCloudRevision));
        for (int i = 0; i < 300; i++)
        {
            (phone.Revision, phone.LastCloudRevision) = state;
            foreach (var (file, bytes) in whole) disk.All[file] = [.. bytes];
            // Shifting 1 by 0 to 7 places gives a mask with a single bit, so exactly one bit of
            // one byte changes.
            disk.All[damaged][random.Next(disk.All[damaged].Length)] ^= (byte)(1 << random.Next(8));
            Assert.Equal(stored, Stored(phone));
            phone.Backup();
            phone.Backup();
        }
    }

    /// <summary>Older games have written theirs without a seal.</summary>
    [Fact]
    public void An_unsealed_store_is_read_as_far_as_it_is_whole()
    {
        var phone = new Device(this, "anna");
        phone.Login();
        phone.Backup();
        // Cuts the text at the last seal field and closes the object again: {"a":1,"seal":"x"}
        // becomes {"a":1}.
        string stored = Stored(phone), text = Storage.ReadText("gateway.json")!, unsealed = text[..text.LastIndexOf(",\"seal\"", StringComparison.Ordinal)] + "}";
        Storage.Write("gateway.json", unsealed);
        Assert.Equal(stored, Stored(phone));
        // An exclamation mark is no Base64 character, so the save in this file can't be decoded.
        // The same answer as before has to come from somewhere else.
        Storage.Write("gateway.json", unsealed.Replace(stored, "!" + stored[1..]));
        Assert.Equal(stored, Stored(phone));
    }

    [Fact]
    public void A_damaged_store_is_put_aside()
    {
        // The text breaks off after the colon and is no valid JSON. Login must still succeed, and
        // the broken text is kept under another name instead of being overwritten.
        Storage.Write("gateway.json", "{\"save_by_user\":");
        new Device(this, "anna").Login();
        Assert.Equal("{\"save_by_user\":", Storage.ReadText("gateway.json.corrupt"));
    }

    [Fact]
    public void Codes_are_known_or_not()
    {
        Assert.Equal(25, (int)Call("redeem_code", new { code = "SPARKLE" }, "/default/codes")["gems"]!);
        Assert.Equal(10002, Refusal(() => Call("redeem_code", new { code = "NONSENSE" }, "/default/codes")).code);
    }
}
