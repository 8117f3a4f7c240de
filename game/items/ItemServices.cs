namespace Vostle;

[Content]
public static class ItemServices
{
    public static void Register()
    {
        PlayServices.Share<QuickSlots>();
    }
}
