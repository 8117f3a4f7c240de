namespace Vostle;

/// <summary>Reminds a player who has minimised the game of the next flash sale.</summary>
public sealed partial class PromotionRunner
{
    public void OnPause(bool is_paused)
    {
        if (!is_paused || VostleUtil.GetNotificationHub() is not { } hub || !hub.CanSendNotifications() || Now <= 0) return;
        if (GetNextValidPromotion(Now) is not { } next || GetFlashSaleText(next.id) is not { } body) return;
        hub.ScheduleNotification("Flash Sale!", body, "promotions", next.id, Util.ToDate(next.start_time).AddMinutes(1));
    }

    private static string? GetFlashSaleText(string id) => id switch
    {
        _ when id.StartsWith("gems_flash_sale", StringComparison.Ordinal) => "Get 50% more gems for 24 hours only!",
        _ when id.StartsWith("gacha_flash_sale", StringComparison.Ordinal) => "50% off gacha pulls for 24 hours only!",
        _ when id.StartsWith("warp_flash_sale", StringComparison.Ordinal) => "30% off time warps for 24 hours only!",
        _ => null,
    };
}
