using Engine;

namespace Vostle;

public static partial class ItemTypeHelpers
{
    public static Sprite? GetSprite(ItemType item_type) =>
        AtlasProvider.Get("characters_atlas", item_type.ToString().ToLowerInvariant()) ?? AtlasProvider.Get("characters_atlas", "no_icon");

    public static string GetLocalizedName(ItemType item_type) =>
        Texts.Get(item_type + "_NAME") is { Length: > 0 } text ? text : item_type.ToString();

    public static string GetLocalizedDescription(ItemType item_type)
    {
        string text = Texts.Fill(Texts.Get(item_type + "_DESCRIPTION"), ItemImplFactory.Get(item_type).GetDescriptionParams());
        return text.Length > 0 ? text : item_type.ToString();
    }
}
