using Engine;

namespace Vostle;

/// <summary>The lesson after the first outpost: faster ways out, and quests.</summary>
public sealed class TravelOptionsTutorial() : Tutorial("travel_options")
{
    /// <summary>The player has gems, and so has found the quests without help.</summary>
    public bool did_self_direct;

    private static QVButton QuestsButton => Bottom.quests_button;

    protected override bool IsTime()
    {
        did_self_direct = Profile.data.gems > 0;
        return Profile.GetTutorialProgress("rarity_boost") > 0 && IsIdleAtHome
            && Scene.achievements?.HasUnlockedAchievements() == true && QuestsButton.Get<LockedButton>()?.IsLocked() != true;
    }

    protected override IEnumerator<Wait> DoRun()
    {
        BlockHud(true);
        yield return Listen("Daily and epic quests are now available to you, as well as instant outpost travel to the Ulterbrink!");
        yield return Listen(
            "Note the cost of outpost travel. "
            + "Until your team is capable of consistently pushing far enough into the Ulterbrink, outpost travel will not be monetarily profitable. "
            + "Still, the increased number of rare monster encounters may make it worth your while.");
        yield return Listen(
            "Ultimately, you've got to fight through the Ulterbrink to reach the next outpost, and eventually, the Old God that separates the "
            + "Woodlands from the City.");
        SaveProgress();
        if (!did_self_direct)
        {
            Ask(
                "Take a peek at the quests that just became available before heading out again.",
                DialogueCharacter.NONE, DialogueExpression.NONE, DialoguePosition.TOP);
            PointAtNavigation(QuestsButton);
            Bottom.BlockQuestsButton(false);
            yield return Wait.Until(static () => GetScreen<AchievementsListDialog>() != null);
            Clear();
        }
        is_finished = true;
    }
}
