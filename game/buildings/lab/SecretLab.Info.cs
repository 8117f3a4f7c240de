/*
 * Fills the lab's texts and portrait with a forecast of the fusion. SyncInfo fuses a copy of the
 * growing monster and describes the differences between it and the original. Sync calls it when
 * the view state changes or a refresh is forced, so it doesn't run on each frame.
 */
using System.Globalization;

namespace Vostle;

public partial class SecretLab
{
    private void SyncInfo()
    {
        // Half a pair can't be forecast, so one missing monster blanks everything.
        if (target_character is not { } target || source_character is not { } source)
        {
            slot_0.image.Owner.Active = false;
            source_label.Text = target_label.Text = output_description.Text = "??";
            return;
        }
        // Fuse changes the monster it is called on; without the copy, looking at the sheet would
        // already alter the player's monster.
        var preview = new CharacterInstance(target);
        preview.Fuse(source);
        slot_0.image.Owner.Active = true;
        slot_0.Init(preview, false);
        source_label.Text = Describe(source, "\n");
        target_label.Text = Describe(target, "\n");
        output_description.Text = $"RESULTS\n. {Describe(preview, "/")}\n. VIT, STR, INT +{GetGain(target, preview)}%\n{DescribeSlots(target, preview)}";
    }

    private static string Describe(CharacterInstance monster, string separator) =>
        $"{CharacterDataHelpers.GetFusionLevelString(monster, true)}{separator}LVL {monster.level}";

    /// <summary>
    /// Worked out from VIT alone, though the text names three stats. From 40 to 90 gives 125, and a
    /// VIT of 0 gives 0 instead of a division by zero.
    /// </summary>
    private static string GetGain(CharacterInstance target, CharacterInstance preview) =>
        (target.vit > 0 ? (preview.vit - target.vit) * 100.0 / target.vit : 0).ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// Compares the slots due at the two fusion levels, not the traits a monster has.
    /// </summary>
    private static string DescribeSlots(CharacterInstance target, CharacterInstance preview) =>
        (CharacterDataHelpers.GetDesiredNumSlots(target.def, preview.fusion_level)
            - CharacterDataHelpers.GetDesiredNumSlots(target.def, target.fusion_level)) switch
        {
            < 1 => "",
            1 => ". +1 trait slot",
            var gained => $". +{gained} trait slots",
        };
}
