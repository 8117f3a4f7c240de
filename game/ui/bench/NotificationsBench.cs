using Engine;

namespace Vostle;

/// <summary>Every kind of banner, in the game.</summary>
public sealed class NotificationsBench : SceneTest
{
    private static NotificationsView View => Objects.Find<NotificationsView>()!;

    public override void Open()
    {
        BenchPage.OpenGame();
        Until("the game is there", () => Objects.Find<NotificationsView>() != null);
        Step("quest", () => View.Queue(new("QUEST COMPLETE", "Collect 999M gold all time", Skin.Sprite("nav_quests"), 2500, 5)));
        Step("item", () => View.Queue(new("ITEM GET", "Large health potion", ItemTypeHelpers.GetSprite(ItemType.LARGE_HP_POTION))));
        Step("monster", () => View.Queue(new("TOWER BEAT", "Map 2|14/20", CharacterPersonality.ANGEL, 0, 100)));
        Step("all", () => View.Queue(new("AETHER BEAT", "Map 4/50", CharacterPersonality.KRAKEN, 1_000_000, 20, 12)));
        Until("all are gone", () => Objects.Find<Notification>() == null, 15);
    }
}
