using System.Text;
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class CloudScreensTests : GameFixture
{
    private static string? Said => Objects.Find<TutorialDialogue>()?.active_messages.LastOrDefault()?.text.Text;

    private void Tap(string name, float seconds = 1)
    {
        host.Tap(name);
        host.Run(seconds);
    }

    /// <summary>A backup with 77 gold, and then a game here that knows nothing of it.</summary>
    private void MeetConflict()
    {
        Play(2.5f);
        Profile.data.gold = 77;
        Profile.data.reroll_inventory.Add(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.OGRE), true, 1, null));
        Scene.work_area.GoToSettingsScene();
        host.Run(0.1f);
        Tap("sync_button");
        Assert.Equal("Status: GOOD", Objects.Find<CloudBackupControls>()!.status_text.Text);
        host.Run(60, dt: 0.1f); // the server is not asked too often
        Assert.Equal("Last backup: 1 minute ago", Objects.Find<CloudBackupControls>()!.last_save_text.Text);
        (Profile.data.gold, Profile.data.revision, Profile.data.last_cloud_revision, Profile.data.save_session_id) = (5, "other", "older", "");
        Tap("sync_button");
        Assert.Equal("Gold: 77", Objects.Find<CloudConflictScene>()!.cloud_save_view.gold_text.Text);
    }

    [Fact]
    public void The_cloud_save_can_take_the_place_of_this_one()
    {
        MeetConflict();
        Tap("cloud_save/keep_button");
        Play();
        Assert.True(Profile.data.gold is >= 77 and < 1000);
        // Its card was open when the backup was made.
        Assert.Contains(Profile.data.character_inventory, static monster => monster.def.personality == CharacterPersonality.OGRE);
        host.Run(3);
        Assert.True(Storage.Exists("DELETEME.old"));
    }

    [Fact]
    public void This_save_can_take_the_place_of_the_cloud_save()
    {
        MeetConflict();
        Tap("local_save/keep_button");
        Assert.Null(Objects.Find<CloudConflictScene>());
        Assert.Equal("Status: GOOD", Objects.Find<CloudBackupControls>()!.status_text.Text);
    }

    /// <summary>Two devices: one has overwritten the cloud, the other takes what lies there.</summary>
    [Fact]
    public void A_settled_conflict_does_not_come_along_with_the_save()
    {
        MeetConflict();
        Tap("local_save/keep_button");
        host.Run(60, dt: 0.1f);
        (Profile.data.gold, Profile.data.revision, Profile.data.last_cloud_revision, Profile.data.save_session_id) = (77, "third", "older", "");
        Tap("sync_button");
        Tap("cloud_save/keep_button");
        Play(1);
        Assert.Equal(5, Profile.data.gold);
        Assert.Equal(CloudSaveStatus.NONE, VostleUtil.GetCloudSavior()!.GetStatus());
    }

    [Fact]
    public void Neither_save_need_be_touched()
    {
        MeetConflict();
        // It is an answer for good, and whoever presses the back key hasn't given one.
        host.Key(Key.Escape);
        host.Run(1);
        Assert.NotNull(Objects.Find<CloudConflictScene>());
        Tap("neither_button");
        Assert.Null(Objects.Find<CloudConflictScene>());
        Assert.Equal("Status: OFF", Objects.Find<CloudBackupControls>()!.status_text.Text);
        Assert.False(Objects.Find<CloudBackupControls>()!.sync_button.IsInteractable);
    }

    [Theory]
    [InlineData("ABCDEFGH", "ABCD-EFGH", "ABCDEFGH")]
    [InlineData("abc", "abc", "ABC")]
    [InlineData("ABCD--efgh", "ABCD--efgh", "ABCDEFGH")]
    public void Codes_can_be_typed_in_any_way(string code, string shown, string sent) =>
        Assert.Equal((shown, sent), (PlatformTransferScene.FormatCode(code), PlatformTransferScene.NormalizeCode(code)));

    private string GetCode()
    {
        Scene.work_area.GoToPlatformTransferScene(PlatformTransferMode.OUT);
        host.Run(0.1f);
        Tap("out_content/button");
        var screen = Objects.Find<PlatformTransferScene>()!;
        Assert.False(screen.get_code_button.IsInteractable);
        return screen.code_output.Text;
    }

    private void UseCode(string code)
    {
        Scene.work_area.GoToPlatformTransferScene(PlatformTransferMode.IN);
        host.Run(0.1f);
        Objects.Find<PlatformTransferScene>()!.input_field.Text = code.ToLowerInvariant();
        host.Run(1);
        Tap("in_content/button");
    }

    [Fact]
    public void A_game_moves_with_a_code()
    {
        Play();
        Uncover();
        Profile.data.gold = 123_456;
        string code = GetCode();
        Profile.data.gold = 0;
        var before = Scene;
        UseCode(code);
        Assert.False(before.Exists());
        Assert.True(Profile.data.gold >= 123_456);
        Assert.Equal(("", true), (Profile.data.save_session_id, Profile.data.has_given_gdpr_consent));
    }

    /// <summary>The text as it came is kept, and the backup stays as it is.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_can_not_be_read_of_a_save_from_elsewhere_is_told_and_kept(bool is_from_cloud)
    {
        Play(2.5f);
        Profile.data.cloud_save_enabled = true;
        var save = JsonNode.Parse(ProfileJson.Write(Profile.data))!;
        save["character_inventory"]![0]!["def_id"] = 99999;
        string text = save.ToJsonString();
        int owned = Profile.data.character_inventory.Count;
        if (is_from_cloud)
        {
            Templates.Make<CloudConflictScene>(Templates.Get("cloud_conflict_overlay"), EngineUtil.GetRootCanvas()!.Owner.Child("misc")).Init(text, null, null);
            host.Run(0.1f);
            Tap("cloud_save/keep_button");
        }
        else
        {
            string answer = """{"id":"0","result":{"save":"?","session_id":"s"}}""".Replace("?", Convert.ToBase64String(Encoding.UTF8.GetBytes(text)));
            host.Web.On("/default/save", _ => new(200, answer));
            UseCode("ABCD-EFGH");
        }
        Assert.True(host.RunUntil(static () => Said != null, 20));
        Assert.StartsWith("Parts of your save", Said);
        Assert.Equal((owned - 1, CloudSaveStatus.CONFLICT), (Profile.data.character_inventory.Count, VostleUtil.GetCloudSavior()!.GetStatus()));
        host.Run(3);
        byte[] kept = Storage.Read("DELETEME.received")!;
        Assert.Equal(text, Encoding.UTF8.GetString(Util.XOREncrypt(kept, (byte)(kept[0] ^ '{'))));
    }

    [Fact]
    public void A_damaged_save_changes_nothing()
    {
        Play(2.5f);
        Profile.data.gold = 5;
        var (scene, data) = (Scene, Profile.data);
        string damaged = Convert.ToBase64String("{\"gold\":"u8);
        host.Web.On("/default/save", _ => new(200, """{"id":"0","result":{"save":"?","session_id":"s"}}""".Replace("?", damaged)));
        UseCode("ABCD-EFGH");
        Assert.StartsWith("Code redemption failed.", Said);
        Assert.Same(scene, Scene);
        Assert.Same(data, Profile.data);
    }
}

public sealed class NewGameTests
{
    [Fact]
    public void A_save_that_cannot_be_read_gives_way_to_a_new_game_after_a_question()
    {
        using var host = Host.Headless();
        Storage.Write("DELETEME", "nothing of ours");
        Game.Open();
        Assert.True(host.RunUntil(static () => Objects.FindName("delete_button") != null, 5));
        host.Run(1);
        host.Tap("delete_button");
        host.Run(1);
        Assert.Null(VostleUtil.GetPlayScene());
        host.Tap("delete_button");
        Assert.True(host.RunUntil(static () => Objects.Find<GDPROverlay>() != null, 10));
        host.Run(3);
        Assert.Equal("nothing of ours", Storage.ReadText("DELETEME.corrupt"));
        Assert.NotEqual("nothing of ours", Storage.ReadText("DELETEME"));
    }
}
