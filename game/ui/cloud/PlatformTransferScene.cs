/*
 * Gives out a code for this game, or takes one in and replaces the game with the save behind it.
 * Init sets the mode and connects only the buttons of that half; Frame then keeps its button open
 * or shut. GetCode and UseCode both block the interface through Wait until the cloud answers, and
 * end in a new code, a new game or a spoken failure.
 */
using Engine;

namespace Vostle;

/// <summary>Moves the game to another device with a code.</summary>
public sealed class PlatformTransferScene : Component, IFrame
{
    /// <summary>
    /// Counted without the hyphen, which is only for reading.
    /// </summary>
    private const int code_length = 8;
    private const string auth_service = "player", auth_placeholder = "%AUTH_SERVICE%";
    private const string hint = " Check your connection, make sure you're logged in, and that you've not requested a platform transfer before.";

    /// <summary>The one code of this run; a second one is not to be had.</summary>
    private static string transfer_code = "";

    /// <summary>
    /// The code is static and outlives the scene, so it has to be cleared when the host resets.
    /// </summary>
    static PlatformTransferScene() => Host.OnReset(static () => transfer_code = "");

    public Label title_text;
    public Label basic_info_text;
    public Button back_button;
    public SceneObject out_content;
    public SceneObject in_content;
    public QVButton get_code_button;
    public QVButton use_code_button;
    public TextField input_field;
    public Label code_output;
    public WorkArea work_area;
    public CloudSavior cloud;
    public TutorialDialogue dialogue;
    public PlatformTransferMode mode;

    /// <summary>
    /// Needs the fields to be set, and may run only once for a scene: each call adds the click
    /// handlers again.
    /// </summary>
    public void Init(PlatformTransferMode mode)
    {
        this.mode = mode;
        SetupView();
    }

    private void SetupView()
    {
        back_button.OnClick += work_area.GoToSettingsScene;
        NameAuthService(basic_info_text);
        // Without a mode only the way back works, and both halves stay as the template left them.
        if (mode == PlatformTransferMode.NONE) return;
        bool is_out = mode == PlatformTransferMode.OUT;
        title_text.Text = is_out ? "PLATFORM TRANSFER OUT" : "PLATFORM TRANSFER IN";
        (out_content.Active, in_content.Active) = (is_out, !is_out);
        if (is_out)
        {
            // A code fetched on an earlier visit is shown again.
            if (transfer_code != "") code_output.Text = FormatCode(transfer_code);
            get_code_button.OnClick += GetCode;
        }
        else
        {
            NameAuthService(in_content.Child("details")!.Get<Label>()!);
            use_code_button.OnClick += UseCode;
        }
        // Sets the button at once instead of leaving it as built until the first frame.
        Frame(0);
    }

    private static void NameAuthService(Label label) => label.Text = label.Text.Replace(auth_placeholder, auth_service);

    public void Frame(float dt)
    {
        // Shut as soon as there is a code. On the other side "abcd-efgh" becomes "ABCDEFGH", eight
        // characters, and opens the button; one letter fewer shuts it.
        if (mode == PlatformTransferMode.OUT) get_code_button.Interactable = transfer_code == "";
        else if (mode == PlatformTransferMode.IN) use_code_button.Interactable = NormalizeCode(input_field.Text).Length == code_length;
    }

    /// <summary>
    /// "ABCDEFGH" becomes "ABCD-EFGH"; a code of any other length is shown as it came.
    /// </summary>
    public static string FormatCode(string code) => code.Length == code_length ? code.Insert(code_length / 2, "-") : code;

    public static string NormalizeCode(string code) => code.Replace("-", "").ToUpperInvariant();

    /// <summary>Nothing can be touched until the answer is there, which may take seconds.</summary>
    private static Action Wait(QVButton button)
    {
        var (block, loader) = (EngineUtil.BlockInterface(), button.Get<AsyncButton>()!);
        loader.StartLoad();
        // To be called when the answer comes. The player's scene may be gone by then, so the
        // loader is checked first, but the block is lifted in any case.
        return () =>
        {
            block?.Dispose();
            if (loader.Exists()) loader.StopLoad();
        };
    }

    private void GetCode()
    {
        var end_wait = Wait(get_code_button);
        cloud.GetSaveTransferCode((success, code) =>
        {
            end_wait();
            if (!success)
            {
                Tell("Code request failed." + hint);
                return;
            }
            // Kept before asking whether the scene still exists: if it was left while waiting, the
            // code is there on the next visit.
            transfer_code = code;
            if (this.Exists()) code_output.Text = FormatCode(code);
            VostleAnalytics.RequestTransferCode();
        });
    }

    private void UseCode()
    {
        var end_wait = Wait(use_code_button);
        cloud.UseSaveTransferCode(NormalizeCode(input_field.Text), (success, text) =>
        {
            end_wait();
            // The text is read only after a success, and one that can't be read counts as a
            // failure, so the present game stays untouched.
            if (!success || VostleUtil.GetProfile().Read(text) is not { } save)
            {
                Tell("Code redemption failed." + hint);
                return;
            }
            (save.data.save_session_id, save.data.has_given_gdpr_consent) = ("", true);
            // The save goes on with the two fields changed above, while the text is passed as it
            // was received.
            ProfileReplacement.GoOnWith(save, text, "play");
            VostleAnalytics.UseTransferCode();
        });
    }

    private void Tell(string message) => dialogue.MaybeSay(message, 10, true);
}

public enum PlatformTransferMode
{
    NONE = -1,
    IN   = 0,
    OUT  = 1,
}
