using Engine;

namespace Vostle;

/// <summary>Each party on its row, as it walks: to the right.</summary>
[Content]
public static class PartySlotSelectorTemplate
{
    private const int pitch = 44;

    public static void Register()
    {
        Templates.Register("party_slot_selector_scene", Build);
        Templates.Register("party_slot_row", Row);
    }

    private static SceneObject Build()
    {
        var back = Buttons.Back();
        var rows = new SceneObject("rows") { Rectangle.At(8, 213, 254, 150), new Column { Spacing = 2 } };
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new PartySlotSelector
            {
                party_slot_selector_fab = Templates.Get("party_slot_row"), selector_list_container = rows, back_button = back,
                party_sprite_0 = Skin.Sprite("party_flag_0"), party_sprite_1 = Skin.Sprite("party_flag_1"), party_sprite_2 = Skin.Sprite("party_flag_2"),
            },
            Text.Title("Choose a place").At(12, 201, 150, 10, "title"),
            new SceneObject("first")
            {
                Rectangle.At(162, 201, 96, 10), new Row { Spacing = 3, Align = Align.Right },
                Text.Body("first", color: Tone.Quiet).Free("text"), Icon.Of("next").Free("arrow"),
            },
            rows, back.At(8, 366, 26, 23, "back_button"),
            Text.Thin("Whoever makes room goes into the inventory", Align.Left, Tone.Off).At(42, 366, 216, 23, "about_the_bag"),
        };
    }

    private static SceneObject Row() => new("")
    {
        Rectangle.At(0, 0, 254, 48), Skin.Row(),
        Icon.Picture("party_flag_0").In(2, 0, 28, 48, "party_label"),
        Enumerable.Range(0, PartyInstance.max_members).Reverse().Select(static i => Place(208 - pitch * i)),
        new SceneObject("end"),
    };

    private static SceneObject Place(float x)
    {
        var touch = TouchRing.Make();
        return new("place")
        {
            Rectangle.At(x, 4, 42, 40), Skin.Well(), new QVButton { dim_children = false }, touch,
            Icon.Of("plus").In(0, 0, 42, 40, "plus"),
            MonsterWindow.Named(new() { image = new() }).Fill(name: "portrait").Hidden(),
            touch.ring,
        };
    }
}
