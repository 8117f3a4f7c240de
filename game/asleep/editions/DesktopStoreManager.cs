using Engine;

namespace Vostle;

/// <summary>A store on a desktop: signs players in and takes their money. This edition is in none.</summary>
public class DesktopStoreManager
{
    /// <summary>None where there is no store.</summary>
    public static DesktopStoreManager? instance;

    static DesktopStoreManager() => Host.OnReset(static () => instance = null);

    public virtual void Init(Action<bool> on_complete) => on_complete(false);
    public virtual bool IsLoggedOn() => false;
    public virtual string GetPersonaName() => "";
    public virtual string GetAccountID() => "";
    public virtual void RequestAuthSessionTicket(Action<byte[]> on_success, Action on_failure) { }
    public virtual void InitMTX(List<string> product_ids, Action on_success, Action on_failure) { }
}
