/*
 * Cycles through pictures by fading between two images and sends a tap to the shop page of the
 * current one. SyncFrames builds working_frames whenever the banner is turned on or a promotion
 * expires while it is live. Frame then counts the time and calls FadeTo, which moves
 * current_frame_idx when the fade is done. Route pauses the cycle, and the next SyncFrames starts
 * it again.
 */
using Engine;

namespace Vostle;

/// <summary>Praises one offer after the other. A tap leads to the one that is shown.</summary>
public sealed class ShowcaseBanner : Component, IFrame
{
    private const float fade_time = 0.5f;

    public ShopOverlay? shop_overlay;
    public IReadOnlyList<ShowcaseBannerDef> frame_defs = [];
    public IReadOnlyList<ShowcaseBannerDef> portrait_frame_defs;
    public List<ShowcaseBannerDef> working_frames = [];
    /// <summary>
    /// Seconds from the start of one fade to the start of the next: with a fade of 0.5, a picture
    /// stands still for about 1.5.
    /// </summary>
    public float time_between_frames = 2;
    public Image current_frame;
    public Image next_frame;
    public QVButton button;
    /// <summary>
    /// An index into working_frames, or -1 when there is nothing to show.
    /// </summary>
    public int current_frame_idx = -1;
    public float time_since_last_frame;
    public bool is_paused;
    public QVIAPCatalogHost catalog;
    /// <summary>
    /// TurnedOn can run more than once, so this keeps the handler from being added twice and tells
    /// Destroyed whether there is one to remove.
    /// </summary>
    public bool has_registered;

    protected override void Created()
    {
        shop_overlay = Owner.GetInParents<ShopOverlay>();
        button.OnClick += () =>
        {
            if (current_frame_idx >= 0 && current_frame_idx < working_frames.Count) Route(working_frames[current_frame_idx].destination);
        };
    }

    protected override void TurnedOn()
    {
        if (!has_registered) catalog.on_expire_promotion += Catalog_OnExpirePromotion;
        has_registered = true;
        SyncFrames();
    }

    protected override void Destroyed()
    {
        if (has_registered && catalog.Exists()) catalog.on_expire_promotion -= Catalog_OnExpirePromotion;
    }

    private void Catalog_OnExpirePromotion(Promotion promotion)
    {
        // A banner that is turned off can skip this, because TurnedOn chooses the pictures again.
        if (IsLive) SyncFrames();
    }

    /// <summary>Chooses the pictures: those of the running sales, and without a sale all whose product can be bought.</summary>
    private void SyncFrames()
    {
        is_paused = false;
        // Works on a copy, since the shuffle and the removal below would otherwise change the
        // lists of definitions themselves.
        List<ShowcaseBannerDef> frames = [.. LayoutSelector.PickLayout() == LayoutID.LANDSCAPE ? frame_defs : portrait_frame_defs];
        Util.Shuffle(frames);
        // Comparing with true also drops a picture whose product the catalog does not know, where
        // the result is null.
        frames.RemoveAll(frame => frame.product_id != "" && catalog.GetProductByID(frame.product_id)?.IsAvailable() != true);
        // OfType leaves out the nulls of promotions that have no banner.
        List<ShowcaseBannerDef> sales =
            [.. catalog.GetActivePromotions().Select(static promotion => promotion.GetBanner?.Invoke()).OfType<ShowcaseBannerDef>()];
        working_frames = sales.Count > 0 ? sales : frames;

        // A running fade holds an index into the old list, so both fades must end before the new
        // list is shown.
        Tweens.Kill(current_frame);
        Tweens.Kill(next_frame);
        (current_frame_idx, time_since_last_frame) = (working_frames.Count > 0 ? 0 : -1, 0);
        if (working_frames.Count > 0) current_frame.Sprite = working_frames[0].sprite;
        current_frame.Color = working_frames.Count > 0 ? Rgba.White : Rgba.Clear;
        next_frame.Color = Rgba.Clear;
    }

    public void Frame(float dt)
    {
        if (is_paused || working_frames.Count == 0) return;
        time_since_last_frame += Clock.RealDt;
        if (time_since_last_frame <= time_between_frames) return;
        // Wraps around: three pictures go 0, 1, 2, 0. A single one gives (0 + 1) % 1 = 0, the
        // current index, and FadeTo does nothing.
        FadeTo((current_frame_idx + 1) % working_frames.Count);
        time_since_last_frame = 0;
    }

    private void FadeTo(int i)
    {
        if (Tweens.IsAnimating(next_frame) || i == current_frame_idx) return;
        next_frame.Sprite = working_frames[i].sprite;
        next_frame.Fade(1, fade_time).Real();
        // After the fade the two images swap roles, so next_frame is again the transparent one.
        // The index changes only here, so a tap during the fade still leads to the picture that is
        // going.
        current_frame.Fade(0, fade_time).Real().OnComplete(() =>
        {
            (current_frame, next_frame) = (next_frame, current_frame);
            current_frame_idx = i;
        });
    }

    public void Route(string destination)
    {
        is_paused = true;
        switch (destination)
        {
            case "deals": shop_overlay!.GoToDeals("nbp"); break;
            case "potions": shop_overlay!.GoToPotions(); break;
            case "magic": shop_overlay!.GoToMagic(); break;
            case "home": shop_overlay!.GoToHome(true); break;
            case "characters": shop_overlay!.GoToCharacters(); break;
            case "sets_and_singles": shop_overlay!.GoToSetsAndSingles(); break;
        }
    }
}
