/*
 * Opens the whole game and hands its NotificationsView one banner per step, with and without a
 * monster or a reward, then waits until no Notification is left.
 */
using Engine;

namespace Vostle;

/// <summary>Every kind of banner, in the game.</summary>
public sealed class NotificationsBench : SceneTest
{
    /// <summary>
    /// Looked up at each use, as it exists only once the scene has loaded. The steps rely on the
    /// wait below for it not to be null.
    /// </summary>
    private static NotificationsView View => Objects.Find<NotificationsView>()!;

    public override void Open()
    {
        BenchPage.OpenGame();
        Until("the game is there", () => Objects.Find<NotificationsView>() != null);
        Step("quest", () => View.Queue(new("QUEST COMPLETE", "Raise a Legendary to level 100", Skin.Sprite("nav_quests"), 200_000, 20)));
        Step("item", () => View.Queue(new("ITEM GET", "Large health potion", ItemTypeHelpers.GetSprite(ItemType.LARGE_HP_POTION))));
        Step("monster", () => View.Queue(new("TOWER BEAT", "Map 2|14/20", CharacterPersonality.ANGEL, 0, 100)));
        Step("scrap", () => View.Queue(new("AUTO SCRAP", "Ancient Astronaut", CharacterPersonality.ANCIENT_ASTRONAUT, 1_250_000_000_000)));
        Step("portal", () => View.Queue(new("AETHER BEAT", "Map 4/50", CharacterPersonality.KRAKEN, 0, 0, 12)));
        // Up to five banners may have been queued, so it gets a long limit.
        Until("all are gone", () => Objects.Find<Notification>() == null, 15);
    }
}
