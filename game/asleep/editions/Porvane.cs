/*
 * Fills the place of a PortalBridge with fixed answers and empty methods. Callers reach it through
 * Instance, which makes the component and its scene object on first use and again after the old
 * one is gone. Callbacks handed to its methods are not called, so a purchase begun by PorvBiller
 * in "glims" reaches neither Succeed nor Fail.
 */
using Engine;

namespace Vostle;

/// <summary>The bridge to the first portal. Outside its page it answers for a guest, and nothing ever comes back.</summary>
public sealed class Porvane : PortalBridge
{
    private static Porvane? current;

    public Action on_login = static () => { };
    public Action<string> on_use_item = static _ => { };
    public List<PorvInventoryItemData> cached_inventory = [];

    static Porvane() => Host.OnReset(static () => current = null);

    /// <summary>It ends with its scene.</summary>
    public static Porvane Instance
    {
        get
        {
            // A destroyed component can still be referenced by the static field, so existence is
            // tested and not just null.
            if (current.Exists()) return current;
            // Stored before it is placed, so code that asks for Instance during the placing gets
            // this same object.
            current = new();
            Templates.Place(new SceneObject("Porvane") { current });
            return current;
        }
    }

    /// <summary>
    /// Reading the property is enough to create the object; on_init is not called.
    /// </summary>
    public static void Initialize(Action? on_init) => _ = Instance;

    public void Init(Action? init_on_complete) { }
    public override bool HasInited() => true;
    public override bool GetIsGuest() => true;
    public override string GetUserName() => "";
    public override string GetUserID() => "";
    public override string GetGameAuthToken() => "";
    public override void PurchaseItems(List<IProduct> items, Action<bool>? on_complete) { }
    public void UseItemInstance(PorvInventoryItemData item_data, Action<bool>? on_complete) { }
    public void GetUserItems(Action<List<PorvInventoryItemData>>? on_complete) { }
    public void GetItems(Action<List<PorvCatalogItemData>>? on_complete) { }
    public void OnLogin(string parms) { }
    public void SubmitStatistic(string key, int value) { }
    public void ShowRegistrationDialog() { }
    /// <summary>
    /// The chain stops at GetUserItems, which ignores its callback, so UseAll is not reached.
    /// </summary>
    public override void UseAllItems(Action<bool>? on_complete) => GetUserItems(items => UseAll(items, UseItemInstance, on_complete));
}

public sealed record PorvCatalogItemData(string id, string identifier);

public sealed record PorvInventoryItemData(string id, string identifier, string data, int num_remaining);
