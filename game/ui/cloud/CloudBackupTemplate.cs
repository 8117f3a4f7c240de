/*
 * Builds the row and hands its labels and buttons to CloudBackupControls, which does all the work.
 * Each part is made first and used twice: as a field of the controls and as a placed child of the
 * row.
 */
using Engine;

namespace Vostle;

/// <summary>The row of the settings that is about the backup: its state, then what one can do.</summary>
internal static class CloudBackupTemplate
{
    public static SceneObject Make()
    {
        var (toggle, last_save_text, status_text) = (Switches.Either("Off", "On", 60, 20), Text.Body(), Text.Body());
        var icon = Icon.Of("refill");
        var sync_button = Buttons.Tool(icon, Text.Thin("Back up"));
        // Sits on the icon inside the button, where CloudBackupControls looks for it to play and
        // stop it. It starts at rest, and its two frames at 8 a second make a full turn every
        // quarter of a second.
        icon.Owner.Add(new AnimatedImage
        {
            frames = [Skin.Sprite("icon_refill"), Skin.Sprite("icon_refill_turned")], fps = 8, use_unscaled_time = true, is_playing = false,
        });
        var (transfer_in_button, transfer_out_button) = (Buttons.Door(Text.Thin("Transfer in")), Buttons.Door(Text.Thin("Transfer out")));
        return new("cloud_backup")
        {
            Skin.Row(),
            new CloudBackupControls
            {
                cloud_conflict_overlay = Templates.Get("cloud_conflict_overlay"), toggle = toggle, sync_button = sync_button,
                last_save_text = last_save_text, status_text = status_text, transfer_in_button = transfer_in_button, transfer_out_button = transfer_out_button,
            },
            Icon.Of("cloud").In(5, 5, 16, 10), last_save_text.At(24, 5, 158, 10), status_text.At(24, 16, 158, 10), toggle.At(189, 4, 60, 20),
            sync_button.At(5, 27, 72, 20), transfer_in_button.At(117, 27, 65, 20), transfer_out_button.At(184, 27, 65, 20),
        };
    }
}
