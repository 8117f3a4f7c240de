/*
 * Sends questions to the page and matches its later answers to the callbacks that wait for them.
 * Purchases, uses and inventory requests each store their callback under a fresh number through
 * Await and send that number along; Answer picks a handler by operation name, which parses the
 * text, takes the callback out and calls it. Init has no number and keeps its single callback in a
 * field. GetUserItems must be answered before an item is used, because OnUseItemInstance looks the
 * sku up in cached_inventory.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The bridge to the second portal. The page answers by name, with the number of the question.</summary>
public sealed partial class Quillet : PortalBridge
{
    private static Quillet? current;

    private readonly Dictionary<int, Action<bool>?> purchase_item_on_completes = [];
    private readonly Dictionary<int, Action<bool>?> use_item_on_completes = [];
    private readonly Dictionary<int, Action<List<QuilletInventoryItemData>>?> get_user_items_on_completes = [];
    /// <summary>
    /// Shared by the three dictionaries, so no two waiting questions have the same number, whatever
    /// their kind.
    /// </summary>
    private int next_invocation_id;
    private Action? init_on_complete;
    private bool has_inited;

    public QuilletJSAPI page = new();
    /// <summary>With the sku of what was used: now it is the game's turn to deliver.</summary>
    public Action<string> on_use_item = static _ => { };
    /// <summary>
    /// Replaced as a whole by each inventory answer and shortened by one entry for each use.
    /// </summary>
    public List<QuilletInventoryItemData> cached_inventory = [];

    static Quillet() => Host.OnReset(static () => current = null);

    /// <summary>The page finds it by its name, in every scene.</summary>
    public static Quillet Instance
    {
        get
        {
            if (current.Exists()) return current;
            current = new();
            // Callbacks wait in this object's dictionaries, so it has to outlive a change of scene
            // for late answers to find them.
            Templates.Place(new SceneObject("Quillet") { current }).KeepOverScenes();
            return current;
        }
    }

    public static void Initialize(Action? on_init) => Instance.Init(on_init);

    public void Init(Action? init_on_complete)
    {
        // The init answer carries no number, so two waiting callbacks could not be told apart.
        if (this.init_on_complete != null) throw new InvalidOperationException("max of 1 outstanding call");
        this.init_on_complete = init_on_complete;
        page.QuilletJSInit();
    }

    public override bool HasInited() => has_inited;
    public override bool GetIsGuest() => page.QuilletJSGetIsGuest();
    public override string GetUserName() => page.QuilletJSGetUsername();
    public override string GetUserID() => page.QuilletJSGetUserId();
    public override string GetGameAuthToken() => page.QuilletJSGetGameAuthToken();

    public override void PurchaseItems(List<IProduct> items, Action<bool>? on_complete)
    {
        // A guest gets a message and a false result at once, and the page is not asked.
        if (GetIsGuest())
        {
            VostleUtil.GetDialogue()?.Say("Please log in to Quillet Games to make a purchase", 3, false);
            on_complete?.Invoke(false);
            return;
        }
        // One unknown product makes GameToQuilletId throw, and then nothing at all is bought.
        string names = string.Join(",", items.Select(item => GameToQuilletId(item.Id)));
        page.QuilletJSPurchaseItems(names, Await(purchase_item_on_completes, on_complete));
    }

    /// <summary>What is used up already counts as used.</summary>
    public void UseItemInstance(QuilletInventoryItemData item_data, Action<bool>? on_complete)
    {
        if (item_data.num_remaining > 0) page.QuilletJSUseItemInstance(item_data.sku, Await(use_item_on_completes, on_complete));
        else on_complete?.Invoke(true);
    }

    public void GetUserItems(Action<List<QuilletInventoryItemData>>? on_complete) =>
        page.QuilletJSGetUserItems(Await(get_user_items_on_completes, on_complete));

    /// <summary>The portal doesn't tell what it sells.</summary>
    public static void GetItems(Action<List<QuilletCatalogItemData>>? on_complete) => throw SocialPlatform.Unsupported;

    /// <summary>
    /// Each use starts only after the one before has been answered, and on_complete gets true only
    /// if all succeeded. An empty inventory ends without a call.
    /// </summary>
    public override void UseAllItems(Action<bool>? on_complete) => GetUserItems(items => UseAll(items, UseItemInstance, on_complete));

    private int Await<T>(Dictionary<int, T> waiting, T on_complete)
    {
        // The callback is stored before the number goes to the page, so even an answer during the
        // page call finds it.
        waiting[next_invocation_id] = on_complete;
        return next_invocation_id++;
    }

    public void Answer(string operation, string text = "")
    {
        // An operation with another name is ignored.
        switch (operation)
        {
            case "_Init": OnInit(); break;
            case "_PurchaseItems": OnPurchaseItems(text); break;
            case "_UseItemInstance": OnUseItemInstance(text); break;
            case "_GetUserItems": OnGetUserItems(text); break;
        }
    }

    private void OnInit()
    {
        has_inited = true;
        var on_complete = init_on_complete;
        // Cleared before the call, so that the callback itself may call Init again without an
        // exception.
        init_on_complete = null;
        on_complete?.Invoke();
        // A later init answer would otherwise add every row a second time.
        idMapper.Clear();
        idMapper.AddRange(catalog);
    }

    /// <param name="result">"true:7"</param>
    private void OnPurchaseItems(string result)
    {
        string[] parts = result.Split(':');
        // "true:7" takes out the callback of question 7 and calls it with true; any word but
        // "true" means false. A number that nobody waits for is passed over here, while the other
        // two handlers throw.
        if (purchase_item_on_completes.Remove(ToId(parts[1]), out var on_complete)) on_complete?.Invoke(parts[0] == "true");
    }

    /// <param name="result">"sku/true/7"</param>
    private void OnUseItemInstance(string result)
    {
        // "sku/true/7" splits into the sku, the result and the number of the question, so a sku
        // must not contain a slash.
        string[] parts = result.Split('/');
        if (!use_item_on_completes.Remove(ToId(parts[2]), out var on_complete)) throw new KeyNotFoundException($"nobody has asked for {parts[2]}");
        on_complete?.Invoke(parts[1] == "true");
        // Searched only after the callback, which may already have started the next use or changed
        // the list; an index taken earlier could point to the wrong entry.
        int at = cached_inventory.FindIndex(item => item.sku == parts[0]);
        if (at < 0)
        {
            throw new InvalidOperationException(
                "cached inventory item not found so can't retrieve identifier from instance id. Have you called GetUserItems first?");
        }
        on_use_item(parts[0]);
        cached_inventory.RemoveAt(at);
    }

    /// <param name="items">"7,sku/2,other/1"</param>
    private void OnGetUserItems(string items)
    {
        // "7,sku/2,other/1" answers question 7 with two items, 2 of sku and 1 of other. A lone "7"
        // gives an empty list.
        string[] parts = items.Split(',', StringSplitOptions.RemoveEmptyEntries);
        int id = ToId(parts[0]);
        // Entries without exactly one slash or without a whole number behind it are left out, so
        // ToId cannot fail on them.
        cached_inventory = [.. parts.Skip(1).Select(static part => part.Split('/'))
            .Where(static item => item.Length == 2 && int.TryParse(item[1], CultureInfo.InvariantCulture, out _))
            .Select(static item => new QuilletInventoryItemData(item[0], ToId(item[1])))];
        // By now the cache is already replaced, so uses started from the callback find their items
        // in it.
        if (!get_user_items_on_completes.Remove(id, out var on_complete)) throw new KeyNotFoundException($"nobody has asked for {id}");
        // Using them up changes the cached list.
        on_complete?.Invoke([.. cached_inventory]);
    }

    /// <summary>
    /// Text that is not a whole number throws, and the player's regional settings have no
    /// influence.
    /// </summary>
    private static int ToId(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
