using Engine;

namespace Vostle;

/// <summary>Fuses two monsters into one, also while the game is closed.</summary>
public sealed class SecretLabImpl : BuildingImpl
{
    /// <summary>The monster that is fused, and the one used up, neither yet changed.</summary>
    public Action<CharacterInstance, CharacterInstance>? on_complete_fusion;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static VostleProfileData Data => Profile.data;

    public bool IsOnline() => QVTime.instance.NetworkNowSecs >= 0;

    public bool IsFusionInProgress() => Data.fusion_start_time > 0 && Data.fusion_complete_time < 0;

    /// <summary>A finished fusion waits until the player fetches the monster.</summary>
    public bool IsFusionReady() => Data.fusion_complete_time > 0;

    public double GetFusionTimeElapsed() => IsOnline() ? Profile.GetWarpedNetworkTime() - Data.fusion_start_time : 0;

    public double GetFusionTimeRemaining() => Profile.GetCharacterInstance(Data.fusion_target_id) is { } target
        ? Math.Max(0, CharacterDataHelpers.GetFusionCooktime(target.fusion_level) - GetFusionTimeElapsed())
        : 0;

    public override void Step(float dt)
    {
        if (!IsFusionInProgress() && !IsFusionReady()) return;
        if (Profile.GetCharacterInstance(Data.fusion_target_id) is not { } target || Data.fusion_fodder is not { } fodder)
        {
            Cancel();
            return;
        }
        if (IsFusionReady() || !IsOnline()) return;

        double now = Profile.GetWarpedNetworkTime();
        // A fusion that was begun while the clock ran ahead would otherwise take until then, and its whole time on top.
        Data.fusion_start_time = Math.Min(Data.fusion_start_time, now);
        if (GetFusionTimeRemaining() > 0) return;
        Data.fusion_complete_time = now;
        Profile.SaveLocal();
        on_complete_fusion.Raise(target, fodder);
    }

    /// <summary>Without its target a fusion would never end. What it would have used up comes back.</summary>
    private static void Cancel()
    {
        var fodder = Data.fusion_fodder;
        Data.fusion_fodder = null;
        Data.fusion_target_id = -1;
        Data.fusion_start_time = Data.fusion_complete_time = -1;
        if (fodder != null) Profile.AddCharacterToInventory(fodder, CharacterSourcesAndSinks.NONE, ignore_limit: true);
        Profile.SaveLocal();
    }

    public override void Pause(bool pause)
    {
        if (pause && IsOnline() && IsFusionInProgress()) Remind("Secret Lab", "Your fusion is complete!", "secret_lab", GetFusionTimeRemaining());
    }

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
