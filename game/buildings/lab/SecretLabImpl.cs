namespace Vostle;

/// <summary>Fuses two monsters into one.</summary>
public sealed class SecretLabImpl : BuildingImpl
{
    /// <summary>The monster that is fused, and the one used up, neither yet changed.</summary>
    public Action<CharacterInstance, CharacterInstance>? on_complete_fusion;

    public bool IsFusionInProgress() => false;

    public bool IsFusionReady() => false;

    public double GetFusionTimeRemaining() => 0;

    public override bool IsReady() => IsFusionReady();

    /// <summary>Shows what the monster becomes, before the player fetches it.</summary>
    public override void Announce(NotificationsView notifications) => on_complete_fusion += (monster, consumed) =>
    {
        if (monster.fusion_level >= CharacterInstance.max_fusion_level) return;
        var preview = new CharacterInstance(monster);
        preview.Fuse(consumed);
        notifications.Queue(new("FUSION COMPLETE", CharacterDataHelpers.GetFusionLevelString(preview, true), preview));
    };
}
