/*
 * Writes the details line of a sale dialog: a fixed sentence, then the end of the promotion that
 * the overlay stands for. The base class does this once, in Started; a subclass gives only the
 * sentence and the precision of the end.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The text on the dialog of a sale, which says until when it lasts.</summary>
public abstract class SaleAd(string text, string format) : Component
{
    /// <summary>
    /// The quotes make GMT plain text: half past three in the afternoon ends in "3:30 PM GMT", and
    /// the format converts no time zone.
    /// </summary>
    protected const string to_the_minute = "yyyy/MM/dd @ h:mm tt 'GMT'", to_the_day = "yyyy/MM/dd";

    public Label details;
    public QVIAPCatalogHost catalog_host;

    protected override void Started()
    {
        // Without an overlay, a promotion id or a promotion of that id, the label keeps the text
        // it has.
        if (Get<HouseAdOverlay>()?.promotion_id is not { } id || catalog_host.GetPromotion(id) is not { } promotion) return;
        details.Text = text + Util.ToDate(promotion.end_time).ToString(format, CultureInfo.InvariantCulture);
    }
}

public sealed class WarpsSaleAd() : SaleAd("30% off all time warps in the shop through  ", to_the_minute);

public sealed class GachaSaleAd() : SaleAd("50% off all gachapon pulls until ", to_the_minute);

public sealed class GemsSaleAd() : SaleAd("Receive 50% more gems from every gem pack until ", to_the_minute);

public sealed class Offerwall2xSaleAd() : SaleAd("Receive double gems for every completed offer through ", to_the_day);
