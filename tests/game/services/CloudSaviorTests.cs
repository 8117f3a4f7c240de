using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class CloudSaviorTests : ProfileFixture
{
    private readonly List<string> heard = [];
    private readonly CloudSavior savior;

    public CloudSaviorTests()
    {
        savior = Templates.Place(new SceneObject("cloud") { new CloudSavior() }).Get<CloudSavior>()!;
        savior.on_message += heard.Add;
        host.Frame();
    }

    private void Enable(int monsters)
    {
        for (int i = 0; i < monsters; i++) Give(CharacterPersonality.WARRIOR);
        savior.SetEnabled(true, CloudSaveStatus.NONE);
    }

    private bool Backup()
    {
        bool? result = null;
        savior.Save((success, conflict) => (result, heard_conflict) = (success, conflict));
        Assert.True(host.RunUntil(() => result != null, 5));
        return result!.Value;
    }

    private string heard_conflict = "";

    [Fact]
    public void The_first_backup_waits_for_three_monsters_and_a_minute()
    {
        Enable(2);
        host.Run(70, dt: 0.1f);
        Assert.Equal((-1, CloudSaveStatus.NONE), (Data.last_cloud_save_time, savior.GetStatus()));
        Give(CharacterPersonality.WARRIOR);
        host.Run(59, dt: 0.1f);
        Assert.Equal(-1, Data.last_cloud_save_time);
        host.Run(2, dt: 0.1f);
        double first = Data.last_cloud_save_time;
        Assert.Equal(CloudSaveStatus.GOOD, savior.GetStatus());

        host.Run(890, dt: 0.1f);
        Assert.Equal(first, Data.last_cloud_save_time);
        host.Run(20, dt: 0.1f);
        Assert.Equal(first + 900, Data.last_cloud_save_time, 1.0);
    }

    [Fact]
    public void Failures_widen_the_gaps_and_are_told()
    {
        host.Web.On("/default/save", _ => new(500));
        Enable(3);
        var cooldowns = new List<double>();
        for (int failures = 1; failures <= 8; failures++)
        {
            Assert.True(host.RunUntil(() => savior.num_failed_auto_saves == failures, 4000, dt: 0.1f));
            cooldowns.Add(Math.Ceiling(savior.auto_save_cooldown));
        }
        Assert.Equal([60, 240, 540, 960, 1500, 2160, 2940, 3600], cooldowns);
        Assert.Equal(8, heard.Count);
        Assert.Equal(CloudSaveStatus.ERROR, savior.GetStatus());
    }

    [Fact]
    public void Saves_during_the_sign_in_are_no_conflict()
    {
        Enable(0);
        savior.Save((_, _) => { });
        Data.revision = "written meanwhile";
        host.Run(3);
        Assert.Equal("written meanwhile", Data.last_cloud_revision);
        Assert.True(Backup());
    }

    [Fact]
    public void A_conflict_stops_backups_until_the_player_decides()
    {
        Enable(3);
        Data.gold = 77;
        Assert.True(Backup());
        (Data.revision, Data.last_cloud_revision, Data.save_session_id, Data.gold) = ("other", "older", "", 5);
        Assert.False(Backup());
        Assert.Equal("77", (string)JsonNode.Parse(heard_conflict)!["gold"]!);
        Assert.Equal(CloudSaveStatus.CONFLICT, Data.last_cloud_save_status);

        host.Run(1000, dt: 0.1f);
        Assert.Equal(CloudSaveStatus.CONFLICT, savior.GetStatus());
        bool? forced = null;
        savior.ForceSave(success => forced = success);
        host.Run(1);
        Assert.Equal((true, CloudSaveStatus.GOOD), (forced, savior.GetStatus()));
        Assert.True(Backup());
    }

    [Fact]
    public void A_lost_session_is_begun_anew()
    {
        Enable(0);
        Assert.True(Backup());
        Data.save_session_id = "forgotten";
        Assert.False(Backup());
        Assert.Equal(("", -1), (Data.save_session_id, Data.save_session_start_time));
        host.Run(60, dt: 0.1f);
        Assert.True(Backup());

        Data.save_session_start_time -= savior.session_lifetime + 1;
        host.Frame();
        Assert.Equal("", Data.save_session_id);
    }

    [Fact]
    public void Only_one_backup_runs_at_a_time()
    {
        Enable(0);
        int answers = 0;
        savior.Save((_, _) => answers++);
        savior.Save((success, conflict) => Assert.Equal((false, ""), (success, conflict)));
        host.Run(1);
        Assert.Equal((1, CloudSaveStatus.GOOD), (answers, savior.GetStatus()));
    }

    [Fact]
    public void Exported_saves_open_no_account()
    {
        (Data.save_session_id, Data.last_used_auth_code) = ("secret-1", "secret-2");
        Assert.DoesNotContain("secret", SaveCode.Decode(SaveCode.Encode(Data)));
        Assert.Equal("secret-1", Data.save_session_id);
    }

    [Fact]
    public void Questions_tell_what_went_wrong()
    {
        void Ask()
        {
            savior.CheckSaveExists((exists, data) => heard.Add($"{exists} {data}"));
            host.Run(1);
        }
        Ask();
        host.Web.On("/default/save", _ => new(0));
        Ask();
        Data.save_session_id = "";
        Ask();
        Assert.Equal(["False ", "False null", "False failed to authenticate on server"], heard);
    }

    [Fact]
    public void Other_editions_sign_in_in_their_own_ways()
    {
        Enable(3);
        var client = new BrisselClient(Gateway.Endpoint("/default/save"), Gateway.ApiKey, savior);
        host.Web.On("/default/save", static call =>
        {
            var question = JsonNode.Parse(call.Text)!;
            return new(200, $$"""{ "id": "{{question["id"]}}", "result": { "session_id": "{{question["method"]}}" } }""");
        });
        foreach (var (plugin, is_backed_up, status) in ((CloudSaviorPlugin, bool, CloudSaveStatus)[])
        [
            (new QuilletSaviorPlugin(client), false, CloudSaveStatus.ERROR), (new DesktopStoreSaviorPlugin(client), false, CloudSaveStatus.ERROR),
            (new EditorSaviorPlugin(client), true, CloudSaveStatus.GOOD), (new PorvSaviorPlugin(client), false, CloudSaveStatus.OFF),
        ])
        {
            savior.savior_plugin = plugin;
            Assert.Equal((is_backed_up, status), (Backup(), savior.GetStatus()));
        }
        Assert.Equal(("editor_login", false), (Data.save_session_id, Data.cloud_save_enabled));
    }
}
