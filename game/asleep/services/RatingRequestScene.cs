using Engine;

namespace Vostle;

/// <summary>The game's own question for a rating, with a small present. For platforms that have none themselves.</summary>
public sealed class RatingRequestScene : Component
{
    /// <summary>In gems.</summary>
    private const int reward = 10;

    private bool did_respond;

    public QVButton yes_button;
    public QVButton no_button;
    public WorkArea work_area;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Created()
    {
        yes_button.OnClick += () => Respond(RatingResponse.YES);
        no_button.OnClick += () => Respond(RatingResponse.NO);
    }

    /// <summary>Counts once: a second tap may come while the screen is already leaving.</summary>
    private void Respond(RatingResponse response)
    {
        if (did_respond) return;
        did_respond = true;
        RecordResponse((int)response);
        if (response == RatingResponse.YES)
        {
            WebPages.OpenStore();
            Profile.AddGems(reward, SourcesAndSinks.RATING);
        }
        work_area.GoToPartyScene();
    }

    public static void RecordResponse(int response)
    {
        (Profile.data.last_rating_request_response, Profile.data.last_rating_request_response_time) = (response, QVTime.instance.NowSecs);
        VostleAnalytics.RatingRequestResponse(response);
        Profile.SaveLocal();
    }
}
