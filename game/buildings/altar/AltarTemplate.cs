using Engine;

namespace Vostle;

[Content]
public static class AltarTemplate
{
    public static void Register() => Templates.Register(BuildingPanel.TemplateOf(BuildingID.ALTAR), Build);

    private static SceneObject Build()
    {
        var entrypoint_button = Buttons.Door(Icon.Of("flame"));
        var sheet = BuildingSheet.Make(Ribbon.Heading("Tribute"));
        var on_card = BuildingSheet.Card(entrypoint_button.OnCard());
        return new("")
        {
            Rectangle.Fill(), new AltarView { on_card = on_card }, new BuildingBackendView { entrypoint_button = entrypoint_button, main_container = sheet },
            on_card, sheet,
        };
    }
}
