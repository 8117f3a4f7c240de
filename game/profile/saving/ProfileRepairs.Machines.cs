namespace Vostle;

/// <summary>The machines of the home base: one that lost what it works on would never end.</summary>
internal static partial class ProfileRepairs
{
    /// <summary>Ends a fusion that has lost a part. What it would have used up comes back.</summary>
    [Repair]
    private static void MendFusion(VostleProfileData data)
    {
        long target_id = data.fusion_target_id;
        bool has_target = data.character_inventory.Concat(data.character_vault)
            .Any(character => character.id == target_id && character.fusion_level < CharacterInstance.max_fusion_level);
        bool has_begun = data.fusion_start_time > 0 || data.fusion_complete_time > 0;
        if (has_target && has_begun && data.fusion_fodder is not null) return;
        if (data.fusion_fodder is { } fodder) data.character_inventory.Add(fodder);
        data.fusion_fodder = null;
        data.fusion_target_id = -1;
        data.fusion_start_time = data.fusion_complete_time = -1;
    }

    /// <summary>Empties the alchemist's machines that have lost a part: what they have made is in the bag already.</summary>
    [Repair]
    private static void MendAlchemist(VostleProfileData data)
    {
        var alchemist = data.alchemist_state;
        Mend(ref alchemist.transformer_input);
        Mend(ref alchemist.transformer_output);
        Mend(ref alchemist.condenser_input_0);
        Mend(ref alchemist.condenser_input_1);
        Mend(ref alchemist.condenser_output);
        if (alchemist.transformer_input is null || !IsRunning(alchemist.transformer_cooldown_end))
            (alchemist.transformer_input, alchemist.transformer_output, alchemist.transformer_cooldown_end) = (null, null, -1);
        if (alchemist.condenser_input_0 is null || alchemist.condenser_input_1 is null || alchemist.condenser_output is null
            || !IsRunning(alchemist.condenser_cooldown_end))
            (alchemist.condenser_input_0, alchemist.condenser_input_1, alchemist.condenser_output, alchemist.condenser_cooldown_end) = (null, null, null, -1);
        if (alchemist.rarifier_inputs is not { Count: > 0 } || alchemist.rarifier_output is null || !IsRunning(alchemist.rarifier_cooldown_end))
            (alchemist.rarifier_inputs, alchemist.rarifier_output, alchemist.rarifier_cooldown_end) = (null, null, -1);
    }

    private static bool IsRunning(double cooldown_end) => cooldown_end > 0 && cooldown_end < last_time;
}
