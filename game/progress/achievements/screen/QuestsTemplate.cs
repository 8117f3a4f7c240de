/*
 * Builds the quests' screen in code and registers it with its two kinds of rows, with level steps
 * for epic quests and without for daily ones. Build and DailyPage place the parts of the two pages
 * and hand them to AchievementsListDialog and DailyQuestsList, and Row does the same for
 * AchievementListItem. Those components later show and hide what is laid out here, often several
 * things in one place. The pages fetch their rows by name, so the names have to match those in
 * Register.
 */
using Engine;

namespace Vostle;

/// <summary>Two pages of rows. Today's end with a string of sockets that leads to the present.</summary>
[Content]
public static class QuestsTemplate
{
    /// <summary>
    /// Here pitch is the gap between two rows, while step is the distance from one level mark to
    /// the next. Five steps of 33, less the last gap of 1, fill the 164 of the bar above them.
    /// </summary>
    private const int width = 252, height = 40, pitch = 1, num_steps = 5, step = 33, num_sockets = 3;

    public static void Register()
    {
        Templates.Register("quest_row", static () => Row(has_steps: true));
        Templates.Register("daily_quest_row", static () => Row(has_steps: false));
        Templates.Register("quests_scene", Build);
    }

    private static SceneObject Build()
    {
        var (epic_tab, daily_tab) = (Buttons.Tab("Epic"), Buttons.Tab("Daily"));
        var epics = Lists.Down(pitch);
        var epic_page = new SceneObject("epic") { Rectangle.Fill(), new Group(), epics.At(8, 216, 254, 173, "list") };
        var daily_page = DailyPage();
        // The order counts: AchievementsListDialog takes page 0 for the epic quests and page 1 for
        // the daily ones, and QuestsBench changes to tab 1.
        var tabs = new TabbedInterface { tabs = [epic_tab, daily_tab], pages = [epic_page, daily_page] };
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new AchievementsListDialog
            {
                achievement_list_item_fab = Templates.Get("quest_row"), epic_container = epics.Content!,
                daily_content = daily_page.Get<DailyQuestsList>()!, tabs = tabs,
            },
            tabs,
            new SceneObject("tab_row") { Rectangle.At(8, 198, 254, 17), Skin.Fill(Tone.Sunk) },
            epic_tab.At(11, 198, 50, 17), daily_tab.At(62, 198, 50, 17),
            epic_page, daily_page,
        };
    }

    private static SceneObject DailyPage()
    {
        var (countdown, claim_text) = (Text.Body("", Align.Right, Tone.Quiet), Text.Ringed());
        var claim = Buttons.Main(claim_text);
        // Room for three rows: 3 * (40 + 1) = 123, which ends at 339, just above the present at
        // 344. A fourth row would run into it.
        var rows = new SceneObject("rows") { Rectangle.At(9, 216, width, 3 * (height + pitch)), new Column { Spacing = pitch } };
        // Three sockets of 22 with gaps of 10 take 86 of the 98.
        var sockets = new SceneObject("sockets") { Rectangle.At(9, 11, 98, 22), new Row { Spacing = 10 } };
        // The tick has to be the socket's first child, because DailyQuestsList switches
        // Children[0].
        for (int i = 0; i < num_sockets; i++) sockets.Add(Skin.Of("quest_socket").Sized(22, 22, "socket").With(Icon.Of("check").In(0, 0, 22, 22, "tick")));
        // Gift and rewards lie in the same slot. DailyQuestsList shows the gift until it is
        // redeemed, then the rewards.
        var (slot, gift, rewards) = (Skin.Of("quest_socket"), Icon.Picture("nav_ads"), Rewards(Icon.Gold));
        return new("daily")
        {
            Rectangle.Fill(), new Group(),
            new DailyQuestsList
            {
                achievement_list_item_fab = Templates.Get("daily_quest_row"), container = rows, countdown_text = countdown,
                meta_progress_container = sockets, incomplete_slot_sprite = Skin.Sprite("quest_socket"),
                complete_slot_sprite = Skin.Sprite("quest_socket_done"),
                gift_slot = slot, gift_icon = gift, rewards_list = rewards, meta_claim_button = claim, meta_claim_text = claim_text,
                collect_meta_clip = AudioClips.Get("collect_meta_clip"),
            },
            countdown.At(120, 203, 138, 9), rows,
            Skin.Card(CharacterRarity.LEGENDARY).At(9, 344, width, 44, "present").With(
                Skin.Fill(Tone.Outline).At(15, 20, 100, 4, "string"), Skin.Fill(Rgba.Hex(0x93503f)).At(15, 21, 100, 2, "twine"),
                sockets, slot.At(109, 6, 34, 33).With(gift.In(0, 0, 34, 32), rewards.Fill()),
                claim.At(161, 9, 84, 28)),
        };
    }

    private static SceneObject Row(bool has_steps)
    {
        var (back, text) = (Skin.Row(), Text.Body());
        var (bar, full_bar) = (Bars.Gold(Text.Thin()), FullBar());
        var (claim, rewards) = (Buttons.Go(), Rewards(Icon.Of("gold_small")));
        var done = Text.Body("Complete", Align.Centre, Tone.Good);
        // Each mark lies 1 inside its dark place: for i = 1 the place covers 33 to 65 and the mark
        // 34 to 64. ToList is needed because the marks are used twice, as children and as
        // level_indicators. A lazy query would make new ones each time, and the item would switch
        // marks that nobody sees.
        var steps = Enumerable.Range(0, num_steps).Select(i => Skin.Fill(Rgba.Hex(0xffd04f)).At(1 + i * step, 1, step - 3, 2, "step")).ToList();
        // Null for daily quests, which AchievementListItem checks before it switches the row.
        var step_row = !has_steps ? null : new SceneObject("steps")
        {
            Rectangle.At(7, 33, 164, 4), Enumerable.Range(0, num_steps).Select(i => Skin.Fill(Tone.Outline).At(i * step, 0, step - 1, 4, "place")), steps,
        };
        var (shine, spark) = (Frames("quest_shine"), Frames("quest_spark"));
        var star = Icon.Of("star").In(162, 3, 11, 11, "star").With(shine.At(0, 0, 9, 8), spark.At(8, -2, 5, 5));
        // The star has to be a direct child of the row: ShinyQuestFx delays its light by the place
        // of its owner's parent in the list.
        star.Add(new ShinyQuestFx { shine = shine, sparkle = spark });
        // Both bars share one rectangle, and button, rewards and "Complete" share a corner.
        // AchievementListItem decides which are seen; the rewards stay over the button when a
        // quest can be claimed.
        return new("")
        {
            Rectangle.At(0, 0, width, height), back,
            new AchievementListItem
            {
                background = back, regular_bg = Skin.Sprite("row"), special_bg = Skin.Sprite("row_special"), special_fx = star, requirements_txt = text,
                progress_bar = bar, full_bar = full_bar.Owner, rewards_list = rewards, claim_button = claim,
                completion_indicator = done.At(179, 5, 67, 30, "done"),
                level_indicator_row = step_row, level_indicators = has_steps ? steps : [], collect_clip = AudioClips.Get("collect_clip"),
            },
            text.At(7, 5, 164, 9), star,
            full_bar.At(7, 17, 164, 14), bar.At(7, 17, 164, 14),
            step_row, claim.At(179, 5, 67, 30), rewards.At(179, 5, 67, 27), done.Owner,
        };
    }

    private static ProgressBar FullBar()
    {
        var bar = Bars.Green();
        // Set once, since AchievementListItem only shows or hides this bar.
        bar.SetProgress(1);
        bar.Owner.Add(Icon.Of("check").In(0, 0, 164, 14, "tick"));
        return bar;
    }

    private static AnimatedImage Frames(string name)
    {
        // Stands still until ShinyQuestFx plays it, once per call. Unscaled time fits the real
        // seconds which that effect waits.
        var frames = new AnimatedImage { frames = Sprites.Frames("gui_atlas", name), is_looping = false, is_playing = false, use_unscaled_time = true };
        // Gives the frames an owner with an Image, which ShinyQuestFx looks up to show or hide the
        // light.
        _ = new SceneObject(name) { new Image(), frames };
        return frames;
    }

    private static RewardsList Rewards(Image coin)
    {
        var (gems, gold) = (Line.Of(Icon.Gems, Text.Ringed()), Line.Of(coin, Text.Ringed()));
        var list = Line.Stack(gems, gold);
        // Each line needs a label inside, because RewardsList searches its container for one to
        // write the amount.
        var rewards = new RewardsList { gems_container = gems.Owner, gold_container = gold.Owner };
        list.Owner.Add(rewards);
        return rewards;
    }
}
