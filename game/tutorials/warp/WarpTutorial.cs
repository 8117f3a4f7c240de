using Engine;

namespace Vostle;

/// <summary>The first time warp is a present. It is unpacked in the shop itself, where the guide speaks and points meanwhile.</summary>
public sealed class WarpTutorial() : Tutorial("warps")
{
    private const string present = "warp_medium", promotion_id = "free_warp_tutorial";

    /// <summary>Above the shop and the cards of new monsters in it.</summary>
    private const int order_in_shop = 32;
    private const float size_in_shop = 8;

    private bool has_advised;

    private static QVIAPCatalogHost Catalog => VostleUtil.GetCatalogHost()!;

    private static ShopCanvas? Shop => Objects.Find<ShopCanvas>();

    private static bool IsFree => Catalog.GetProductByID(present)!.Discount >= 1;

    private static bool IsPromised => Profile.data.has_tapped_warp_ad || Objects.Find<WarpAd>() != null;

    /// <summary>Promotions go by the network's time: without it the present would have its price. And while the time away isn't paid, it would be wasted.</summary>
    protected override bool IsTime() =>
        IsPromised && QVTime.instance.NetworkNowSecs >= 0 && Scene.offline_progress.HasUnlockedOfflineProgress()
        && Objects.Find<PotionsPage>() != null && Shop?.cards.drop_messages.IsDropping() == false;

    /// <summary>Nobody is kept: whoever looks around first, or leaves to start some boosts, finds it there the next time.</summary>
    protected override IEnumerator<Wait> DoRun()
    {
        var shop = Shop!;
        Catalog.AddPromotion(new()
        {
            id = promotion_id, def_id = promotion_id, category = VostleProductCategory.warps, end_time = double.MaxValue, GetDiscount = static product => product.Id == present ? 1 : 0,
        });
        Speak(shop.camera, order_in_shop, size_in_shop, shop.canvas);
        if (!has_advised) Dialogue.Say("Time warps are an excellent and affordable way to earn gold and monsters quickly. The first warp is free, so go ahead and give it a try!", until_answered, character: DialogueCharacter.DARKNESS);
        // The page makes its rows anew.
        yield return Wait.Frame;
        yield return Wait.Frame;
        if (Shop == null)
        {
            // Whoever was just leaving has seen nothing of it.
            Dialogue.Dismiss(true);
            yield break;
        }
        shop.shop.magic_page.Owner.GetInAll<ScrollView>()!.NormalizedPosition = new(0, 1);
        Pointers.TapAt(Objects.FindAll<ShopButton>().Find(static button => button.product?.Id == present)!, 10, -10).is_reminder = true;
        double warped = Profile.data.time_warp_offset;
        yield return Wait.Until(() => IsTaken(warped) || Shop == null || !IsFree);
        if (IsTaken(warped)) Skip();
        yield return Wait.Until(static () => Shop == null || !IsFree);
        Dialogue.Dismiss(true);
        SpeakInGame();
        // Otherwise its price has come back, and would come back again.
        is_finished |= Shop != null;
        if (Shop != null || has_advised) yield break;
        has_advised = true;
        Dialogue.Say(
            "Remember that ad boosts also apply while warping. Watching a few ads before warping is the fastest way to earn gold.", until_answered, true,
            DialogueCharacter.DARKNESS, DialogueExpression.HAPPY);
    }

    /// <summary>A shorter or longer one is no present.</summary>
    private static bool IsTaken(double warped) =>
        Math.Abs(Profile.data.time_warp_offset - warped - ((WarpProduct)Catalog.GetProductByID(present)!).Quantity * Util.seconds_per_hour) < 1;

    /// <summary>Where the game's own camera is off, another one shows what is said.</summary>
    private static void Speak(Camera? camera, int order, float font_size, Canvas pointed_at)
    {
        var canvas = Dialogue.Get<Canvas>()!;
        (canvas.Camera, canvas.Order) = (camera, order);
        Dialogue.SetFontSize(font_size);
        Pointers.SetCanvas(pointed_at);
    }

    private static void SpeakInGame() => Speak(null, DialogueTemplate.order, TutorialDialogue.usual_font_size, EngineUtil.GetGUICanvas()!);

    protected override void LetGo()
    {
        base.LetGo();
        SpeakInGame();
        if (Catalog.GetPromotion(promotion_id) is not { } promotion) return;
        promotion.end_time = 0;
        Catalog.RemovePromotion(promotion_id);
    }
}
