using Engine;

namespace Vostle;

/// <summary>
/// The game inside the page of a web portal: who plays, what the portal's shop sells,
/// and using up what it has left in the player's hands there.
/// </summary>
public abstract class PortalBridge : Component
{
    public abstract bool HasInited();
    public abstract bool GetIsGuest();
    public abstract string GetUserName();
    public abstract string GetUserID();
    public abstract string GetGameAuthToken();

    /// <summary>Calls back with whether all were bought.</summary>
    public abstract void PurchaseItems(List<IProduct> items, Action<bool>? on_complete);

    /// <summary>Calls back once, with whether all could be used; never when there is nothing.</summary>
    public abstract void UseAllItems(Action<bool>? on_complete);

    /// <summary>One after the other: the portal takes no two at once.</summary>
    protected static void UseAll<T>(List<T> items, Action<T, Action<bool>> use, Action<bool>? on_complete)
    {
        bool all_used = true;
        if (items.Count > 0) Use(0);

        void Use(int i) => use(items[i], success =>
        {
            all_used &= success;
            if (i < items.Count - 1) Use(i + 1);
            else on_complete?.Invoke(all_used);
        });
    }
}
