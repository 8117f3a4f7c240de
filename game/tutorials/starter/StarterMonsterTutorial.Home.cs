using Engine;

namespace Vostle;

/// <summary>At home the team grows, and learns what else it could learn.</summary>
public partial class StarterMonsterTutorial
{
    /// <summary>Levels to buy, and how many of them before the stats are explained.</summary>
    private const int num_levels = 5, explained_after = 3;
    /// <summary>Seconds to look at the realtime stats.</summary>
    private const float time_to_look = 4;

    private static List<CharacterLevelButton> LevelButtons => GetScreen<PartyMembersList>()?.list_container.GetAllInChildren<CharacterLevelButton>() ?? [];

    /// <summary>Both monsters are levelled in turns: three levels of one and two of the other cost a little less than the gold that was granted.</summary>
    private IEnumerable<Wait> BuyLevels()
    {
        SpotWorkArea(true);
        Bottom.BlockWorkArea(false);
        LetUseTools(GetScreen<PartyMembersList>()!, numbers: false, guide: false);
        Ask("Use gold to level up your monsters; their stats will increase with each level.", DialogueCharacter.NONE, DialogueExpression.NONE);
        for (int i = 0; i < num_levels; i++)
        {
            yield return Wait.Until(static () => LevelButtons.Count > 1);
            var button = LevelButtons[(i + 1) % 2];
            long gold = Profile.data.gold;
            LetSleep(other => other != button);
            Shield(button);
            Pointers.TapAtLevel(button);
            // Who keeps a button pressed buys several levels at once, and may run out of gold.
            yield return Wait.Until(() => Profile.data.gold < gold || !button.Get<QVButton>()!.Interactable);
            StopPointing();
            if (i + 1 != explained_after) continue;
            Dialogue.Dismiss(false);
            Ask(
                "The stat that a monster attacks with is shown in yellow; Mages use INT, and warriors use STR. "
                + "VIT is a monster's health and SPD is attacks per second.", DialogueCharacter.NONE, DialogueExpression.NONE);
        }
        Dialogue.Dismiss(false);
    }

    private static void LetSleep(Predicate<CharacterLevelButton> is_asleep)
    {
        foreach (var button in LevelButtons)
        {
            button.is_asleep = is_asleep(button);
            button.Sync();
        }
    }

    /// <summary>Switches the buttons above the team's columns.</summary>
    private static void LetUseTools(PartyMembersList page, bool numbers, bool guide) =>
        (page.cycle_button.Interactable, page.compendium_button.Interactable) = (numbers, guide);

    private IEnumerable<Wait> LookAtStats()
    {
        var page = GetScreen<PartyMembersList>()!;
        LetUseTools(page, numbers: true, guide: false);
        LetSleep(static _ => true);
        Ask(
            "You can use the arrow in the top right to view realtime stats about your monsters, such as their damage and healing per second.",
            DialogueCharacter.NONE, DialogueExpression.NONE, DialoguePosition.TOP);
        Point(page.cycle_button);
        yield return Wait.Until(() => !page.Exists() || !page.headings_0.Active);
        Clear();
        SpotWorkArea(false);
        yield return Wait.Seconds(time_to_look);
        LetUseTools(page, numbers: false, guide: false);
        yield return Wait.Frame;
    }

    private IEnumerable<Wait> LearnOfTraits()
    {
        columns!.ReallowUsability();
        columns.KeepPartyColumnsUndraggable();
        SpotWorkArea(true);
        LetSleep(static _ => true);
        Ask("Aside from levels, monsters can be powered up with Traits. Tap a monster's column to see more details about them and their traits.");
        var column = columns.party_columns[0];
        level_button = column.level_up_button.Get<QVButton>()!;
        // A tap on the level button is one on the column, too.
        SetTouchable(level_button, false);
        Shield(column);
        Pointers.TapAt(column.portrait, 8, 12);
        yield return Wait.Until(static () => GetScreen<CharacterInfo>() != null);
        SetTouchable(level_button, true);
        Clear();
        columns.ReallowDraggability();
        BlockBottom(true);
        SpotWorkArea(false);
        foreach (string text in (string[])
            [
                "Every monster is born with a core Trait, which can't be transferred or unlearned, and an increasing number of secondary trait slots "
                + "based on their rarity, which may or may not be filled. This Common monster has 1 slot, which is currently empty.",
                "You can learn secondary traits from other monsters by using the LEARN button, but the monster that contributes the trait will be consumed.",
                "Capturing and consuming wild monsters to learn their rare traits can be even more important than your monster's level.",
            ])
            yield return Listen(text, DialogueCharacter.NONE, DialogueExpression.NONE);
    }

    private IEnumerable<Wait> SetOutAgain()
    {
        ShowClosedParty();
        if (Objects.Find<FastTravelUI>() == null)
        {
            Log.Info("[TUT] fast travel ui missing");
            QVErrorReporter.SendReport("Fast travel UI is inactive.", new Dictionary<string, string> { ["type"] = "exploratory" });
        }
        const string request = "Let's head out again and work on capturing 3 more monsters to fill up your team.";
        foreach (var wait in SendOut(request, DialogueExpression.HAPPY)) yield return wait;
        Log.Info("[TUT] finish");
        SaveProgress();
        is_finished = true;
    }
}
