using Engine;

namespace Vostle;

/// <summary>The settings of somebody who may enter codes and has a backup.</summary>
public abstract class SettingsPageBench : ScreenBench
{
    private bool is_open;

    protected virtual string? Door => null;

    public override void Open()
    {
        var profile = VostleUtil.GetProfile();
        if (profile.data.parties.Count == 0) profile.Reset();
        var data = profile.data;
        (data.cloud_save_enabled, data.last_cloud_save_status) = (true, CloudSaveStatus.GOOD);
        data.last_cloud_save_time = QVTime.instance.NowSecs - 3 * 3600;
        BenchPage.OpenGame(() =>
        {
            data.furthest_map_reached_idx = new(0, 12, WorldID.REGULAR);
            data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
            while (data.character_inventory.Count < 6)
                data.character_inventory.Add(profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null));
            Tweens.Later(0.2f, static () => Objects.Find<WorkArea>()!.GoToSettingsScene()).Real();
            Tweens.Later(0.4f, () =>
            {
                OpenDoor();
                is_open = true;
            }).Real();
        });
        Until("the page is open", () => is_open);
        CheckPixels();
        CheckTexts();
    }

    protected virtual void OpenDoor()
    {
        if (Door != null) Objects.FindName(Door)!.Get<QVButton>()!.Press();
    }
}

public sealed class SettingsBench : SettingsPageBench;

public sealed class SettingsCreditsBench : SettingsPageBench
{
    protected override string Door => "credits_button";
}

public sealed class SettingsDisplayBench : SettingsPageBench
{
    protected override string Door => "display_button";

    protected override void OpenDoor()
    {
        base.OpenDoor();
        Objects.Find<DisplaySettings>()!.resolution_dropdown.Submit();
    }
}

public sealed class SettingsOptOutBench : SettingsPageBench
{
    protected override string Door => "opt_out_button";
}

public sealed class TransferOutBench : SettingsPageBench
{
    protected override void OpenDoor() => VostleUtil.GetPlayScene()!.work_area.GoToPlatformTransferScene(PlatformTransferMode.OUT);
}

public sealed class TransferInBench : SettingsPageBench
{
    protected override void OpenDoor() => VostleUtil.GetPlayScene()!.work_area.GoToPlatformTransferScene(PlatformTransferMode.IN);
}
