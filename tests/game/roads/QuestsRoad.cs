/*
 * Follows the quests from a locked door to paid rewards, watching the same buttons and rows that a
 * player sees. The numbers behind the quests are set by hand, while claims go through taps. Rows,
 * Door and Screen search the scene anew at each use, so values from before a claim are kept in
 * locals for the comparison.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>From the first outpost, which opens the quests, to the first present.</summary>
public sealed class QuestsRoad : Road
{
    private static QVButton Door => Objects.Find<MainNav>()!.quests_button;

    private static AchievementsListDialog Screen => Objects.Find<AchievementsListDialog>()!;

    private static List<AchievementListItem> Rows => Objects.FindAll<AchievementListItem>();

    private static bool HasDot => Door.Owner.GetInAll<RedDotIndicator>()!.Get<Image>() is { Enabled: true, IsLive: true };

    [Fact]
    public void What_was_reached_is_claimed_once()
    {
        Play();
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(40);
        Assert.False(Door.Interactable || HasDot);
        Scene.fast_travel_ui.GoToFirstMap();
        Reach("the first outpost opens the quests", static () => Door.Interactable && HasDot, 400);
        // The game has to run with 4 before it sees 5, so that the goal is crossed while it
        // watches.
        Profile.data.num_characters_consumed = 4;
        host.Run(2);
        Profile.data.num_characters_consumed = 5;
        Reach("news", static () => Objects.Find<Notification>()?.description.Text == "Consume 5 monsters", 60);

        Press(Door);
        Station("the quests");
        int waiting = Rows.Count(static row => row.claim_button.IsLive);
        var first = Rows.MaxBy(static row => row.Owner.WorldPosition.Y)!;
        long gems = Profile.data.gems, reward = first.achievement.GetRewards()!.gems;
        var place = first.claim_button.Owner;
        // Plain taps instead of Press, which would fail once the button can't be pressed any more;
        // three of them at one place must still pay one reward.
        for (int i = 0; i < 3; i++) host.Tap(place);
        host.Run(0.5f);
        Station("claimed");
        Assert.Equal((waiting - 1, gems + reward), (Rows.Count(static row => row.claim_button.IsLive), Profile.data.gems));
        Assert.Same(first, Rows.MaxBy(static row => row.Owner.WorldPosition.Y));

        Press(Screen.tabs.tabs[1], 1);
        // Lowering param_0 by param_1 makes the dailies claimable without a day of play.
        foreach (var quest in Scene.achievements!.GetDailies()) quest.def.param_0 -= quest.def.param_1;
        host.Run(1);
        gems = Profile.data.gems;
        Press(Screen.daily_content.meta_claim_button);
        Station("the present");
        Assert.InRange(Profile.data.gems - gems, 3, 10);
        foreach (var row in Rows) Press(row.claim_button);
        Station("a day's work");
        Assert.Equal(3, Profile.data.num_dailies_completed);
    }
}
