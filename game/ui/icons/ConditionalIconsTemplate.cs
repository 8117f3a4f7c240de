/*
 * Builds the frame and, inside it, the column that holds ConditionalIcons. The column needs this
 * parent: unwanted icons are moved there to fade, outside the layout.
 */
using Engine;

namespace Vostle;

[Content]
public static class ConditionalIconsTemplate
{
    public static void Register() => Templates.Register("hud/upper/conditional_icons", static () => new("")
    {
        Rectangle.At(2, 22, IconFlag.width, 72), new Group(),
        new SceneObject("column") { Rectangle.Fill(), new Column { Spacing = 2 }, MakeColumn() },
    });

    private static ConditionalIcons MakeColumn() => new()
    {
        discord_ad_fab = Find("discord_ad"), nbp_ad_fab = Find("nbp_ad"), warp_ad_fab = Find("warp_ad"), sticker_doubler_fab = Find("sticker_doubler"),
        stalemate_reminder_fab = Find("stalemate_reminder"), aether_portal_fab = Find("aether_portal"), accursed_amplifier_fab = Find("accursed_amplifier"),
    };

    /// <summary>
    /// A template that isn't registered gives null, and ConditionalIcons then leaves that icon out.
    /// </summary>
    private static Template? Find(string name) => Templates.Has("icons/" + name) ? Templates.Get("icons/" + name) : null;
}
