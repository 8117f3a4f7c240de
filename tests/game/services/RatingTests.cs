/*
 * Checks when the game asks its player for a rating and what an answer brings. The first test
 * collects the names of analytics events and lets time run past the moment of asking. The second
 * builds the question's scene by hand and presses its buttons.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class RatingTests : GameFixture
{
    private readonly List<string> events = [];

    private bool HasAsked => events.Contains("rating_request");

    [Fact]
    public void A_settled_player_is_asked_once_for_a_review()
    {
        PlayAtHome();
        VostleAnalytics.sink = (name, _) => events.Add(name);
        Profile.data.has_given_gdpr_consent = true;
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        // The profile starts 2820 s old, so the three runs bring it to 3542, 3598 and 3606 s: the
        // request has to wait until an hour is full.
        Profile.data.join_date = QVTime.instance.NowSecs - 59 * 60 + 720;
        host.Run(722, 0.1f);
        Assert.False(HasAsked);
        host.Run(56, 0.1f);
        Assert.False(HasAsked);
        host.Run(8, 0.1f);
        Assert.True(HasAsked);
        Assert.Equal(2, Profile.data.last_rating_request_response);
        events.Clear();
        host.Run(1500, 0.1f);
        Assert.False(HasAsked);
        Assert.False(Objects.FindName("play_root")!.Get<RatingRequester>()!.Enabled);
    }

    [Fact]
    public void The_games_own_question_pays_for_a_yes()
    {
        Play();
        foreach (var (answer, gems) in ((int, int)[])[(1, 10), (0, 0)])
        {
            var screen = new RatingRequestScene { yes_button = new(), no_button = new(), work_area = Scene.work_area };
            Templates.Place(new("rating") { screen, new SceneObject("yes") { screen.yes_button }, new SceneObject("no") { screen.no_button } });
            Profile.data.gems = 0;
            var button = answer == 1 ? screen.yes_button : screen.no_button;
            button.Press();
            // The second press must not pay again: a yes leaves 10 gems, not 20.
            button.Press();
            Assert.Equal((answer, (long)gems), (Profile.data.last_rating_request_response, Profile.data.gems));
            host.Run(0.5f);
        }
    }
}
