using Engine;

namespace Vostle;

internal static class Arrivals
{
    /// <summary>A card for each monster that a purchase has put into the bag: in the shop while it is open, otherwise over the game.</summary>
    public static void Present(IProduct product)
    {
        if (product is not BaseProduct { arrivals: { Count: > 0 } arrivals }) return;
        if ((Objects.Find<ShopOverlay>()?.drop_messages ?? Objects.Find<DropMessages>()) is not { } cards) return;
        foreach (var monster in arrivals) cards.Show(monster, CharacterSourcesAndSinks.IAP);
        cards.Get<CardGate>()?.Open();
    }
}
