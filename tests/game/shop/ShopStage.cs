/*
 * Gives tests a shop made of a catalogue host, a profile and a clock, with no screens. OpenShop
 * sets the clock and replaces the host but leaves the profile, so a second call acts as a restart
 * with saved state.
 */
using System.Globalization;
using Engine;
using Vostle;

namespace Tests;

/// <summary>A shop without a game around it. Time stands still until a test moves it.</summary>
public abstract class ShopStage : ProfileFixture
{
    protected QVIAPCatalogHost shop = null!;

    protected static double Now { get => QVTime.instance.NetworkNowSecs; set => QVTime.instance.NetworkNowSecs = value; }

    protected ShopState State => Data.shop_state;

    protected ShopStage() => Game.Prepare();

    /// <summary>As at a start of the game.</summary>
    protected void OpenShop(string? date = "2026-01-07T12:00:00Z")
    {
        if (shop.Exists()) Objects.DestroyNow(shop.Owner);
        // A negative time stands for a network time not yet known.
        Now = date == null ? -1 : Secs(date);
        shop = new() { house_ad_runner = new() };
        Templates.Place(new("shop") { shop });
    }

    protected static double Secs(string date) => Util.ToUniversalSecs(DateTime.Parse(date, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal));

    protected T Get<T>(string id) where T : BaseProduct => (T)shop.GetProductByID(id)!;

    protected BillerErrorCode Buy(string id)
    {
        var answers = new List<BillerErrorCode>();
        shop.GetProductByID(id)!.Buy(answers.Add);
        // Exactly one answer must come before Buy returns; none, or two, fails the test.
        return Assert.Single(answers);
    }
}
