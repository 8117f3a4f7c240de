using Engine;

namespace Vostle;

/// <summary>Three teams on tabs, five columns of monsters side by side, and the way to send another team out.</summary>
[Content]
public static class PartySceneTemplate
{
    private const int teams = 3, tab_width = 50, tab_pitch = 51;

    public static void Register() => Templates.Register("party_scene", Build);

    private static SceneObject Build()
    {
        var tabs = Enumerable.Range(0, teams).Select(Tab).ToList();
        var (cycle_button, compendium_button) = (Buttons.Tool(Icon.Of("cycle")), Buttons.Tool(Icon.Of("guide")));
        cycle_button.Owner.Add(Reach.Beyond(4, 5, 1, 2));
        compendium_button.Owner.Add(Reach.Beyond(1, 5, 4, 2));
        cycle_button.Owner.Add(new Tooltipped());
        compendium_button.Owner.Add(Tooltipped.Saying("Player's Guide"));
        var party_switch_text = Text.Body("This team is on the map");
        var party_switch_button = Buttons.Go(party_switch_text);
        var drag_hint = Text.Thin("Drag to reorder. The front is on the right.", color: Tone.Off);
        var (two, three) = (Backs(2), Backs(3));
        var columns = new SceneObject("columns") { Rectangle.At(22, 217, 239, 151), new Row { Spacing = 1 }, new Group() };
        var numbers = Headings("headings_0",
            (Text.Caption("STR"), "Attack of warriors"), (Text.Caption("VIT"), "Health"),
            (Text.Caption("INT"), "Attack of mages"), (Text.Caption("SPD"), "Attacks a second"));
        var forces = Headings("headings_1",
            (Icon.Of("fus"), "Fusions, and by how much they multiply STR, VIT and INT"),
            (Text.Caption("DPS"), "Damage a second"), (Text.Caption("HPS"), "Healing a second")).Hidden();
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new PartyMembersList
            {
                list_item_fab = Templates.Get("party_column"), filler_fab = Templates.Get("party_column_empty"),
                third_team_dialog_fab = Templates.Get("third_team_dialog"),
                tab_buttons = tabs, tab_bg_2 = two, tab_bg_3 = three,
                party_switch_button = party_switch_button, party_switch_text = party_switch_text, drag_hint = drag_hint,
                cycle_button = cycle_button, compendium_button = compendium_button,
                list_container = columns, headings_0 = numbers, headings_1 = forces,
            },
            new SceneObject("tab_row") { Rectangle.At(8, 198, 254, 17), Skin.Fill(Tone.Sunk) },
            two, three.Hidden(),
            new SceneObject("tabs") { Rectangle.At(11, 198, teams * tab_pitch, 17), tabs.Select(tab => tab.Owner) },
            cycle_button.At(217, 198, 21, 16), compendium_button.At(240, 198, 21, 16),
            Text.Caption("LVL").In(7, 258, 14, 8, "level_sign"),
            columns, numbers, forces,
            party_switch_button.At(58, 370, 154, 19), drag_hint.At(8, 377, 254, 11, "drag_hint"),
        };
    }

    /// <summary>A team's tab. Its picture is seen only while it is the current one; otherwise the tab behind it shows.</summary>
    private static QVButton Tab(int team)
    {
        var button = new QVButton { dim_children = false };
        var (front, name) = (Skin.Of("tab_disabled"), $"Team {team + 1}");
        if (team > 0) front.Color = Rgba.Clear;
        _ = new SceneObject($"tab_{team}")
        {
            Rectangle.At(team * tab_pitch, 0, tab_width, 17), front, button,
            Text.Body(name, Align.Centre).Fill(0, 1, 0, 0, "alive"),
            Text.Body(name, Align.Centre, Tone.Bad).Fill(0, 1, 0, 0, "fallen").Hidden(),
            Icon.Lock.In(0, 1, tab_width, 16, "locked").Hidden(),
        };
        return button;
    }

    private static SceneObject Backs(int count) => new($"tab_bg_{count}")
    {
        Rectangle.At(11, 198, teams * tab_pitch, 17), Enumerable.Range(0, count).Select(i => Skin.Of("tab").At(i * tab_pitch, 0, tab_width, 17)),
    };

    /// <summary>The signs beside the rows of numbers. Each has a tip with its meaning.</summary>
    private static SceneObject Headings(string name, params (Component Sign, string Word)[] rows) => new(name)
    {
        Rectangle.At(7, 266, 14, 44), rows.Select(static (heading, row) =>
        {
            var tip = new Tooltipped();
            tip.Init(heading.Word, HorizontalAlignment.RIGHT, VerticalAlignment.MIDDLE, default);
            var sign = heading.Sign.In(0, row * 11, 14, 11, "sign");
            sign.Add(tip);
            return sign;
        }),
    };
}
