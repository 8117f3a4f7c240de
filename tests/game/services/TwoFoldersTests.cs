/*
 * Plays the game several times from folders on disk to check how saves move between them and the
 * shared cloud folder. Play starts a headless game on a named folder, hands host, savior and
 * profile to the test, and quits; a later Play on the same name sees what the earlier one left
 * there. Cloud calls answer through callbacks, so the tests store the answer in a captured
 * variable and let Await run frames until it is there.
 */
using System.Text;
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Two games with data folders of their own, and a third folder where they meet.</summary>
public sealed class TwoFoldersTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("vostle").FullName;

    /// <summary>
    /// The field initializer has already made the folder when this body runs. The variable holds
    /// for the whole process, which is why Dispose clears it again.
    /// </summary>
    public TwoFoldersTests() => Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", Path.Combine(folder, "shared"));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", null);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Starts the game from a folder, does something there and ends it.</summary>
    private void Play(string name, Action<Host, CloudSavior, VostleProfileModel> play)
    {
        using var host = Host.Headless();
        // Storage has to point at this game's folder before the savior is placed and the profile
        // is fetched, or they would start from other files.
        Storage.Files = new DiskFiles(Path.Combine(folder, name));
        var savior = Templates.Place(new SceneObject("cloud") { new CloudSavior() }).Get<CloudSavior>()!;
        host.Frame();
        play(host, savior, VostleUtil.GetProfile());
        App.Quit();
    }

    /// <summary>The shared folder is read and written beside the game.</summary>
    private static void Await(Host host, Func<bool> test) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // A frame runs before each look at the condition, so that answers can reach the game.
        // After thirty seconds of real time SpinUntil gives up and the assertion fails.
        host.Frame();
        return test();
    }, TimeSpan.FromSeconds(30)));

    [Fact]
    public void A_game_moves_from_one_to_the_other_and_is_backed_up_there()
    {
        string code = "";
        Play("old", (host, savior, profile) =>
        {
            profile.data.gold = 4711;
            savior.GetSaveTransferCode((_, text) => code = text);
            Await(host, () => code != "");
        });
        Play("new", (host, savior, profile) =>
        {
            string text = "";
            savior.UseSaveTransferCode(code, (_, save) => text = save);
            Await(host, () => text != "");
            profile.MakeRoom();
            profile.SetData(profile.Read(text)!.data);
            profile.SaveLocal();
            host.Run(3);
            savior.SetEnabled(true, CloudSaveStatus.NONE);
            // Null means no answer yet, so that a refusal ends the waiting too and is then caught
            // by the assertion.
            bool? is_saved = null;
            savior.Save((success, _) => is_saved = success);
            Await(host, () => is_saved != null);
            Assert.True(is_saved);
            host.Run(1);
        });
        // A fresh start shows that gold and cloud status were written to disk, and that the save
        // loads without a notice.
        Play("new", static (_, savior, profile) =>
            Assert.Equal((4711, CloudSaveStatus.GOOD, ""), (profile.data.gold, savior.GetStatus(), profile.load_notice)));
        Assert.True(File.Exists(Path.Combine(folder, "new", "DELETEME.old")));
    }

    /// <summary>
    /// Both folders use the same player_id. The first uploads 77 gold and is in good standing; the
    /// second, with 5 gold, ends in conflict and is handed the cloud's save, in which the 77 still
    /// stands.
    /// </summary>
    [Fact]
    public void One_player_on_two_devices_gets_into_conflict()
    {
        foreach (string name in new[] { "old", "new" })
            Play(name, (host, savior, profile) =>
            {
                Prefs.Set("player_id", "anna");
                profile.data.gold = name == "old" ? 77 : 5;
                savior.SetEnabled(true, CloudSaveStatus.NONE);
                string? conflict = null;
                savior.Save((_, save) => conflict = save);
                Await(host, () => conflict != null);
                host.Run(1);
                Assert.Equal(name == "old" ? CloudSaveStatus.GOOD : CloudSaveStatus.CONFLICT, savior.GetStatus());
                if (name == "new") Assert.Equal(77, profile.Read(conflict!)!.data.gold);
            });
    }

    /// <summary>Monsters of a kind that no table knows, as a disk or a newer game may leave them.</summary>
    private void DamageMonsters(string name, int num_damaged)
    {
        string file = Path.Combine(folder, name, "DELETEME");
        byte[] bytes = File.ReadAllBytes(file);
        // The save is a JSON object, so its first plain byte is '{' and XOR with the stored byte
        // gives the key. With key 0x2A the file begins with 0x7B ^ 0x2A = 0x51, and 0x51 ^ 0x7B is
        // 0x2A again. The same call with the same key later turns the text back into the file's
        // form.
        byte key = (byte)(bytes[0] ^ '{');
        var save = JsonNode.Parse(Util.XOREncrypt(bytes, key))!.AsObject();
        for (int i = 0; i < num_damaged; i++) save["character_inventory"]![i]!["def_id"] = 99999;
        save.Remove("seal");
        // Everything with this prefix goes, copies such as DELETEME.old included, so that the game
        // can only load the damaged file written next.
        foreach (string one in Directory.GetFiles(Path.Combine(folder, name), "DELETEME*")) File.Delete(one);
        File.WriteAllBytes(file, Util.XOREncrypt(Encoding.UTF8.GetBytes(save.ToJsonString()), key));
    }

    [Fact]
    public void What_is_left_of_a_damaged_save_does_not_take_the_place_of_the_backup_by_itself()
    {
        string? cloud = null;
        Play("old", (host, savior, profile) =>
        {
            for (int i = 0; i < 5; i++)
                profile.AddCharacterToInventory(profile.CreateCharacter(CharacterDefStore.Get(1), is_clean: true, level: 1, null), CharacterSourcesAndSinks.IAP, ignore_limit: true);
            savior.SetEnabled(true, CloudSaveStatus.NONE);
            bool is_saved = false;
            savior.Save((success, _) => is_saved = success);
            Await(host, () => is_saved);
            host.Run(3);
        });
        DamageMonsters("old", 2);
        for (int start = 0; start < 2; start++)
            Play("old", (host, savior, profile) =>
            {
                // Two of the five monsters are unknown and dropped, which leaves three. The notice
                // comes at the first start only, but the conflict lasts into the second.
                Assert.Equal((3, CloudSaveStatus.CONFLICT, start == 0), (profile.data.character_inventory.Count, savior.GetStatus(), profile.load_notice != ""));
                host.Run(1000, dt: 0.1f);
                savior.CheckSaveExists((_, text) => cloud = text);
                Await(host, () => cloud != null);
                // Even after 1000 s of play the backup still holds all five monsters.
                Assert.Equal(5, profile.Read(cloud!)!.data.character_inventory.Count);
            });
        Play("old", (host, savior, profile) =>
        {
            bool? is_saved = null;
            savior.Save((success, _) => is_saved = success);
            Await(host, () => is_saved != null);
            // An ordinary save is refused while the conflict stands; only ForceSave gets through.
            Assert.False(is_saved);
            savior.ForceSave(success => is_saved = success);
            Await(host, () => is_saved == true);
        });
        // The backup that ForceSave replaced is still kept in the gateway's file, as Base64 of its
        // UTF-8 text.
        Assert.Contains(Convert.ToBase64String(Encoding.UTF8.GetBytes(cloud!)), File.ReadAllText(Path.Combine(folder, "shared", "gateway.json")));
    }
}
