using Engine;
using Vostle;

namespace Tests;

/// <summary>A player at home whose clock is known, and moved by hand.</summary>
public abstract class MachineFixture : ProfileFixture
{
    protected const double minute = 60, hour = 3600;

    protected MachineFixture() => Now = 1e9;

    /// <summary>-1 while it is unknown.</summary>
    protected static double Now { get => QVTime.instance.NetworkNowSecs; set => QVTime.instance.NetworkNowSecs = value; }

    protected IEnumerable<ItemType> Bag => Data.item_inventory.Select(static item => item.item_type);

    protected ItemInstance Give(ItemType type)
    {
        var item = new ItemInstance(type);
        Assert.True(profile.AddItemToInventory(item, ItemSourcesAndSinks.DROP));
        return item;
    }

    /// <summary>The building as the game keeps it: its level may be changed.</summary>
    protected BuildingInstance Stand(BuildingID id, int level)
    {
        Data.buildings.Add(new() { id = id, level = level });
        return Data.buildings[^1];
    }

    /// <summary>What a player who leaves now is told, and after how many minutes.</summary>
    protected static (string? text, double minutes) Leave(BuildingImpl impl)
    {
        if (VostleUtil.GetNotificationHub() is null) Templates.Place(new SceneObject("hub") { new NotificationHub() }).Get<NotificationHub>()!.Init();
        Reminders.CancelAll();
        impl.Pause(true);
        return Reminders.Waiting.SingleOrDefault() is { } reminder ? (reminder.Text, Math.Round((reminder.Due - Clock.Utc).TotalMinutes)) : default;
    }
}
