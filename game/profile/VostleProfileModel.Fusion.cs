/*
 * Runs the single fusion that the saved data has room for. StartFusion moves the source from the
 * bag into fusion_fodder, and FinishFusion feeds it to the target and clears the slot.
 * FinishFusion doesn't look at the clock, so its caller decides when the time is up.
 */
namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>Takes the source out of the bag until the fusion is done. Needs the network's time; one fusion at a time.</summary>
    public void StartFusion(CharacterInstance target, CharacterInstance source)
    {
        double now = GetWarpedNetworkTime();
        if (now < 0 || data.fusion_fodder is not null || target.fusion_level >= CharacterInstance.max_fusion_level) return;
        if (GetCharacterInstance(target.id) != target || !AreConsumable([source], target)) return;
        data.fusion_start_time = now;
        data.fusion_complete_time = -1;
        data.fusion_target_id = target.id;
        data.fusion_fodder = source;
        // This also queues the save, so the fields of the fusion must be set before or within the
        // same step.
        RemoveCharacterInstance(source.id);
    }

    public void FinishFusion()
    {
        if (data.fusion_fodder is not { } fodder || GetCharacterInstance(data.fusion_target_id) is not { } target) return;
        target.Fuse(fodder);
        VostleAnalytics.FuseCharacter(target);
        data.fusion_start_time = -1;
        data.fusion_complete_time = -1;
        data.fusion_target_id = -1;
        data.fusion_fodder = null;
        SaveLocal();
    }
}
