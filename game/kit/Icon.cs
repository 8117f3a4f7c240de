using Engine;

namespace Vostle;

/// <summary>Small pictures; <c>In</c> centres them in a place. Icons on one line look best with <see cref="Line"/>.</summary>
public static class Icon
{
    public static Image Gold => Of("gold");
    public static Image Gems => Of("gems");
    public static Image Tickets => Of("tickets");
    public static Image Lock => Of("lock");
    public static Image Info => Of("info");
    public static Image Close => Of("close");
    public static Image Back => Of("back");

    /// <summary>The picture "icon_NAME".</summary>
    public static Image Of(string name) => Picture("icon_" + name);

    /// <summary>Any picture of the interface.</summary>
    public static Image Picture(string name) => new() { Sprite = Skin.Sprite(name) };
}
