/*
 * Builds the altar's user interface in code as three nested templates: the panel, the tribute card
 * and the picture of one member. Build puts a button, a bar and an offline sign on the building's
 * card and makes the sheet whose browser object holds the cards. AltarView makes a card there from
 * the "tribute" template, and each card fills its grid from "tribute_character". The builders only
 * lay things out and hand references to AltarView, Tribute and TributeMemberListItem, which decide
 * at run time what is shown.
 */
using Engine;

namespace Vostle;

[Content]
public static class AltarTemplate
{
    /// <summary>
    /// Card asks for "tribute_character" by name and Build asks for "tribute", so each template is
    /// registered ahead of the one that uses it.
    /// </summary>
    public static void Register()
    {
        Templates.Register("tribute_character", Member);
        Templates.Register("tribute", Card);
        Templates.Register(BuildingPanel.TemplateOf(BuildingID.ALTAR), Build);
    }

    private static SceneObject Build()
    {
        var entrypoint_button = Buttons.Holding(
            ButtonColor.PLUM, Icon.Of("flame").In(0, 2, 30, 13, "icon"), Text.Caption("GIVE", Align.Top, Tone.Main).At(0, 16, 30, 7, "caption"));
        var (external_bar, external_offline_label) = (Bars.Gold(), MachineParts.OfflineSign());
        var glow = Skin.Of("button_gold");
        // The arrows get their click handlers in AltarView.Created, and AltarView.Frame disables
        // them at either end of the unlocked tributes.
        var (prev_arrow, next_arrow) = (Buttons.Door(Icon.Of("previous")), Buttons.Door(Icon.Of("next")));
        var browser = new SceneObject("tribute_browser_container") { Rectangle.Fill() };
        var sheet = BuildingSheet.Make(Ribbon.Heading(""), browser, prev_arrow.At(19, 352, 36, 28), next_arrow.At(214, 352, 36, 28));
        // The glow must start hidden: AltarView starts its tween only when the wanted state
        // differs from the object's active flag, so a glow already active on a ready altar would
        // stay still.
        entrypoint_button.Owner.Add(glow.Fill(name: "glow").Hidden());
        // Placed first among the button's children, so that icon and caption are drawn over it.
        // This has to follow the Add above, which gives it its siblings.
        glow.Owner.SiblingIndex = 0;
        var on_card = BuildingSheet.Card(entrypoint_button.OnCard(), external_bar.OnCard(), external_offline_label);
        return new("")
        {
            Rectangle.Fill(),
            new AltarView
            {
                on_card = on_card, tribute_fab = Templates.Get("tribute"), external_bar = external_bar, external_offline_label = external_offline_label,
                tribute_browser_container = browser, prev_arrow = prev_arrow, next_arrow = next_arrow, glow = glow,
            },
            new BuildingBackendView { entrypoint_button = entrypoint_button, main_container = sheet },
            on_card, sheet,
        };
    }

    /// <summary>
    /// The card starts fully transparent through its Group. AltarView fades it in after Init,
    /// unless Tribute.Celebrate shows it at once. Both buttons, the bar and the plate share one
    /// place at the foot, and Tribute.SyncMastery leaves just one of them active.
    /// </summary>
    private static SceneObject Card()
    {
        var (name, effect) = (Text.Ringed(), Text.Body("", Align.Centre, Tone.Bright));
        var (complete_label, progress_bar_label) = (Text.Body("", Align.Centre), Text.Thin());
        var (sacrifice_label, burst) = (Text.Ringed("SACRIFICE"), new SparkBurst { reach = 110, flight = 0.8f });
        var (sacrifice_button, claim_button, progress_bar) = (Buttons.Main(sacrifice_label), Buttons.Go("CLAIM"), Bars.Gold(progress_bar_label));
        // The card writes the remaining time itself.
        progress_bar.label = null;
        // Has no size of its own here. Tribute.SyncCharacters sets it from the number of members:
        // five make two rows, so 3 * 58 = 174 wide and 2 * 50 = 100 high, within the 232 by 102
        // area below.
        var character_container = new SceneObject("character_container") { Rectangle.Middle(0, 0), new Grid { Gaps = new(1), Align = Align.Centre } };
        var complete_indicator = Skin.Hollow().At(62, 354, 146, 24, "complete_indicator").With(complete_label.Fill());
        return new("")
        {
            Rectangle.Fill(), new Group { Alpha = 0 },
            new Tribute
            {
                character_fab = Templates.Get("tribute_character"), name = name, effect = effect, character_container = character_container,
                burst = burst, light_clip = AudioClips.Get("accursed_sfx"),
                sacrifice_button = sacrifice_button, sacrifice_label = sacrifice_label, claim_button = claim_button,
                complete_indicator = complete_indicator, complete_label = complete_label, progress_bar = progress_bar, progress_bar_label = progress_bar_label,
            },
            name.At(76, 198, 118, 16),
            effect.At(19, 225, 232, 10),
            new SceneObject("characters") { Rectangle.At(19, 241, 232, 102), character_container, new SceneObject("burst") { Rectangle.Middle(0, 0), burst } },
            sacrifice_button.At(70, 352, 130, 28), claim_button.At(70, 352, 130, 28), progress_bar.At(62, 357, 146, 18), complete_indicator,
        };
    }

    private static SceneObject Member()
    {
        // The flash is clear rather than hidden, because TributeMemberListItem.Shine only sets its
        // colour and fades it, and never activates it.
        var (monster, dummy, frame, flash) = (new Image(), new Image(), Skin.Card(), Skin.Fill(Rgba.Clear));
        var (window, light) = (MonsterWindow.Make(monster), Skin.Of("altar_light"));
        var sparks = new Embers { color = Tone.Bright, seconds = 5, use_unscaled_time = true };
        // The light goes beside the monster's image, under the parent that MonsterWindow.Make has
        // given it, so the window must be made first.
        monster.Owner.Parent!.Add(light.Fill().Hidden());
        light.Owner.SiblingIndex = 1;
        light.Get<Rectangle>()!.InLayout = false;
        // 57 by 49 plus the grid's gap of 1 gives the cell of 58 by 50 that Tribute counts with.
        // Change these sizes together.
        return new("")
        {
            Rectangle.At(0, 0, 57, 49), frame, new CharacterPortrait { image = monster }, new Tooltipped(),
            new TributeMemberListItem { frame = frame, window = window, monster = monster, dummy = dummy, light = light, sparks = sparks, flash = flash },
            window.Fill(0, 2, 0, 0),
            new SceneObject("before")
            {
                Rectangle.Fill(1, 3, 1, 1).Clipping(),
                new SceneObject("place") { Rectangle.Fill(20, 0, -4, 0), new MonsterStand(), dummy.Free().Hidden() },
                sparks.Fill(8, 0, 8, 0).Hidden(),
                flash.Fill(),
            },
        };
    }
}
