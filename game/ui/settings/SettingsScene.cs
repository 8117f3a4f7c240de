using System.Text;
using Engine;

namespace Vostle;

/// <summary>Sound, alerts and backup on its first page; credits and the window behind doors.</summary>
public sealed partial class SettingsScene : Component, IFrame
{
    private const int shown_id_letters = 20;

    public NotificationHub notification_hub;
    public FloatyTextSpawner floaty_text_spawner;
    public TutorialDialogue dialogue;
    public Label heading;
    public SceneObject settings_container;
    public SceneObject credits_container;
    public SceneObject display_container;
    public Label debug_info_text;
    public Button cheat_button;
    public Button back_button;
    public QVToggle sfx_toggle;
    public QVToggle bgm_toggle;
    public QVToggle notifications_toggle;
    public QVButton credits_button;
    public QVButton display_button;
    public QVButton privacy_button;
    public QVButton support_button;
    public QVButton opt_out_button;
    public QVButton quit_button;
    public Template ccpa_dialog_fab;
    public bool last_synced_auth_state;

    public void Init()
    {
        InitSwitches();
        SyncDebugInfoText();
        cheat_button.OnClick += CopyUserId;
        InitPromoCodes();

        credits_button.OnClick += () => Show("CREDITS", credits_container);
        display_button.OnClick += () => Show("DISPLAY", display_container);
        back_button.OnClick += () => Show("SETTINGS", settings_container);
        privacy_button.OnClick += WebPages.OpenPrivacy;
        support_button.OnClick += WebPages.OpenSupport;
        opt_out_button.OnClick += () => Templates.Make(ccpa_dialog_fab, EngineUtil.GetGUICanvas()!.Owner);
        quit_button.OnClick += App.Quit;
    }

    private void InitSwitches()
    {
        var profile = VostleUtil.GetProfile();
        Init(sfx_toggle, profile.IsSFXEnabled(), ChannelNames.sfx, is_on => profile.SetSFXEnabled(is_on, true));
        Init(bgm_toggle, profile.IsBGMusicEnabled(), ChannelNames.bgm, is_on => profile.SetBGMusicEnabled(is_on, true));

        notifications_toggle.isOn = notification_hub.CanSendNotifications();
        notifications_toggle.onValueChanged += is_on => notification_hub.SetNotificationsEnabled(is_on, static _ => { });
    }

    private static void Init(QVToggle toggle, bool is_on, string channel, Action<bool> keep)
    {
        toggle.isOn = is_on;
        toggle.onValueChanged += is_on =>
        {
            keep(is_on);
            EngineUtil.GetAudioPlayer()?.MuteChannel(channel, !is_on);
        };
    }

    private void Show(string title, SceneObject page)
    {
        heading.Text = title;
        foreach (var one in new[] { settings_container, credits_container, display_container }) one.Active = one == page;
        debug_info_text.Owner.Active = cheat_button.Owner.Active = page == settings_container;
        back_button.Owner.Active = page != settings_container;
    }

    private void CopyUserId()
    {
        App.Clipboard = GetPresentableUserId();
        floaty_text_spawner.Spawn("Copied", EngineUtil.GetWorldCenter(cheat_button.Get<Rectangle>()!));
    }

    /// <summary>Follows the account: the player may sign in or out on this very page.</summary>
    public void Frame(float dt)
    {
        if (LocalAccount.current.IsSignedIn != last_synced_auth_state) SyncDebugInfoText();
    }

    public void SyncDebugInfoText()
    {
        last_synced_auth_state = LocalAccount.current.IsSignedIn;
        string id = GetPresentableUserId();
        debug_info_text.Text = $"version: {App.Version}\n" + (last_synced_auth_state ? id[..Math.Min(id.Length, shown_id_letters)] : "user id: logged out");
    }

    public static string GetPresentableUserId() => Convert.ToBase64String(Encoding.UTF8.GetBytes(LocalAccount.current.Id.Replace("-", "")));
}
