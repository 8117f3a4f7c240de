using Engine;

namespace Vostle;

/// <summary>The lesson about time warps: the first one is a present, and the guide leads to it in the shop itself.</summary>
public sealed class WarpTutorial() : Tutorial("warps")
{
    private const string present = "warp_medium", promotion_id = "free_warp_tutorial";

    /// <summary>Order of the speech's canvas: above the shop and the cards of new monsters in it.</summary>
    private const int order_in_shop = 32;
    private const float portrait_font_size = 8;

    private ShopCanvas? shop;
    private List<ShopButton> others = [];
    /// <summary>Seconds that the player had skipped before.</summary>
    private double warped_before;

    private static QVIAPCatalogHost Catalog => VostleUtil.GetCatalogHost()!;

    private static ShopCanvas? Shop => Objects.Find<ShopCanvas>();

    private static bool IsFree => Catalog.GetProductByID(present)!.Discount >= 1;

    /// <summary>A page that is being left is there until it has faded away.</summary>
    private static bool IsPageOpen => Shop is { is_closing: false } canvas && canvas.shop.IsOpen(canvas.shop.magic_page);

    /// <summary>
    /// Promotions go by the network's time: without it the present would have its price, and nobody could leave. And nobody can take it before
    /// the time away is paid.
    /// </summary>
    protected override bool IsTime() =>
        Profile.data.has_tapped_warp_ad && QVTime.instance.NetworkNowSecs >= 0 && Scene.offline_progress.HasUnlockedOfflineProgress()
        && IsPageOpen;

    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        (shop, warped_before) = (Shop!, Profile.data.time_warp_offset);
        Catalog.AddPromotion(new()
        {
            id = promotion_id, def_id = promotion_id, category = VostleProductCategory.warps, end_time = double.MaxValue,
            GetDiscount = static product => product.Id == present ? 1 : 0,
        });
        bool is_portrait = LayoutSelector.PickLayout() == LayoutID.PORTRAIT;
        Speak(shop.camera, order_in_shop, is_portrait ? portrait_font_size : TutorialDialogue.usual_font_size, shop.canvas);
        Ask("Time warps are an excellent and affordable way to earn gold and monsters quickly. The first warp is free, so go ahead and give it a try!");
        Block(true);
        ShopButton? wanted = null;
        while (true)
        {
            // Each promotion makes the page build its rows anew, and the old ones are gone at the end of a frame.
            yield return Wait.Frame;
            yield return Wait.FrameEnd;
            if (Shop == null || !IsFree) break;
            // After quick taps on two tabs the page is open, but still waits for the other one to fade.
            if (!wanted.Exists() && shop.shop.magic_page.IsLive) wanted = LeaveOnlyPresent();
        }
        Dialogue.Dismiss(true);
        SpeakInGame();
        if (Shop == null)
            Dialogue.Say(
                "Remember that ad boosts also apply while warping. Watching a few ads before warping is the fastest way to earn gold.", until_answered, true,
                DialogueCharacter.DARKNESS, DialogueExpression.HAPPY);
        is_finished = true;
    }

    /// <summary>Points at the present's button, and switches all others off.</summary>
    private ShopButton LeaveOnlyPresent()
    {
        shop!.BlockContent(false);
        shop.shop.magic_page.Owner.GetInAll<ScrollView>()!.NormalizedPosition = new(0, 1);
        others = Objects.FindAll<ShopButton>();
        var wanted = others.Find(static button => button.product?.Id == present)!;
        others.Remove(wanted);
        foreach (var other in others) other.Get<QVButton>()!.Interactable = false;
        Point(wanted, 10, -10);
        return wanted;
    }

    private void Block(bool val)
    {
        shop!.BlockNav(val);
        shop.BlockBack(val);
        shop.BlockContent(val);
    }

    /// <summary>Bubbles and pointers move to another place. The shop needs its own camera for them, since the game's is off meanwhile.</summary>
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
        // Whoever hasn't got the present is still to have it.
        if (Profile.data.time_warp_offset <= warped_before) Profile.SetTutorialProgress(name, -1);
        if (shop.Exists()) Block(false);
        foreach (var other in others)
            if (other.Exists()) other.Sync();
        if (Catalog.GetPromotion(promotion_id) is not { } promotion) return;
        // Only one whose time is over tells that it ends, and a next one couldn't begin beside it.
        promotion.end_time = 0;
        Catalog.GetPromotionRunner().RemovePromotion(promotion_id);
    }
}
