using Engine;

namespace Vostle;

public partial class PlayScene
{
    public CloudSavior cloud_savior;

    /// <summary>Asks which of two saves goes on. Without this template nobody is asked.</summary>
    public Template? cloud_conflict_overlay_fab;

    private void Login()
    {
        cloud_savior.on_message += text => dialogue.MaybeSay(text, 3, true);
        AdNetworkWrapper.instance.Init(static credits =>
        {
            VostleUtil.GetProfile().AddGems(credits, SourcesAndSinks.OFFERWALL);
            VostleAnalytics.OfferwallReward(credits);
        });
        _ = QVErrorReporter.instance;
        AttributionBootstrapper.instance.Init();
        var player = VostleSocial.active.localUser;
        VostleSocial.active.Authenticate(player, (is_signed_in, _) =>
        {
            if (!is_signed_in || !this.Exists()) return;
            CheckNewUsersForExistingCloudSave();
            VostleUtil.GetProfile().data.last_username = player.userName;
        });
        VostleAnalytics.Platform("android");
    }

    /// <summary>Who comes to a new device is asked about the old save until there is an answer; everybody else gets a backup without being asked.</summary>
    private void CheckNewUsersForExistingCloudSave()
    {
        var data = VostleUtil.GetProfile().data;
        if (data.has_checked_for_initial_cloud_save || data.cloud_save_enabled || !cloud_savior.MaySend) return;
        cloud_savior.CheckSaveExists((save_exists, text) =>
        {
            bool has_failed = !save_exists && text != "", is_answerable = !save_exists || cloud_conflict_overlay_fab != null;
            if (has_failed || !is_answerable || !this.Exists() || data.has_checked_for_initial_cloud_save || Objects.Find<CloudConflictScene>() != null) return;
            if (!save_exists)
            {
                data.has_checked_for_initial_cloud_save = true;
                cloud_savior.SetEnabled(true, CloudSaveStatus.NONE);
            }
            else if (text != "")
                Templates.Make<CloudConflictScene>(cloud_conflict_overlay_fab!, EngineUtil.GetRootCanvas()!.Owner.Child("misc")).Init(text, null, null);
        });
    }
}
