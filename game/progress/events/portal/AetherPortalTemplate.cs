/*
 * Registers the portal icon as a template. The builder sets only button and label, so event_host
 * must be assigned before AetherPortal's first Frame.
 */
using Engine;

namespace Vostle;

[Content]
public static class AetherPortalTemplate
{
    public static void Register() => Templates.Register("icons/aether_portal", static () =>
    {
        var (view, button, label, _) = IconFlag.Make(ButtonColor.PLUM, Icon.Picture("icon_portal"));
        view.Add(new AetherPortal { button = button, label = label });
        return view;
    });
}
