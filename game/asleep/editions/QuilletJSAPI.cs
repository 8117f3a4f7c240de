namespace Vostle;

/// <summary>What the script of the second portal's page can be asked. Outside the page it knows only guests.</summary>
public class QuilletJSAPI
{
    public virtual void QuilletJSInit() { }
    public virtual void QuilletJSGetUserInfo() { }
    public virtual string QuilletJSGetUserId() => "";
    public virtual string QuilletJSGetUsername() => "";
    public virtual string QuilletJSGetGameAuthToken() => "";
    public virtual bool QuilletJSGetIsGuest() => true;
    public virtual void QuilletJSPurchaseItems(string items, int invocation_id) { }
    public virtual void QuilletJSUseItemInstance(string item, int invocation_id) { }
    public virtual void QuilletJSGetUserItems(int invocation_id) { }
    public virtual void QuilletJSGetItems() { }
    public virtual void QuilletJSDisplayMessage(string item, string name) { }
}
