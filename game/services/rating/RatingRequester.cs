/*
 * Counts down game time and, once it is up and the moment is good, records in the profile that the
 * player was asked and starts the platform's prompt. The stored response ends the asking: with any
 * value but NONE, the component switches itself off at the start or when the countdown next runs
 * out.
 */
using Engine;

namespace Vostle;

/// <summary>Asks a settled player once for a review, in a quiet moment at home.</summary>
public sealed class RatingRequester : Component, IFrame
{
    /// <summary>In seconds of game time.</summary>
    private const double time_between_requests = 12 * 60, time_between_tries = 3;

    private double next_request_ttl = time_between_requests;

    public TutorialRunner tutorial_runner;
    public World world;
    /// <summary>None on a desktop.</summary>
    public IReviewPrompt? review_prompt;

    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    private static bool HasAsked => Data.last_rating_request_response != (int)RatingResponse.NONE;

    protected override void Started()
    {
        if (HasAsked) Enabled = false;
    }

    public void Frame(float dt)
    {
        next_request_ttl -= dt;
        if (next_request_ttl > 0) return;
        if (HasAsked) Enabled = false;
        else if (!IsGoodMoment()) next_request_ttl = time_between_tries;
        else
        {
            next_request_ttl = time_between_requests;
            // Recorded before the prompt runs, so the player counts as asked even when there is no
            // review_prompt or it isn't ready.
            VostleAnalytics.RatingRequest();
            (Data.last_rating_request_response, Data.last_rating_request_response_time) = ((int)RatingResponse.PROMPTED, QVTime.instance.NowSecs);
            Run(Prompt());
        }
    }

    private bool IsGoodMoment() => QVTime.instance.NowSecs > Data.join_date + Util.seconds_per_hour
        && Data.furthest_outpost_reached_idx.distance_idx > 0 && world.GetCurrentChunk()?.idx.IsHome() == true
        && !tutorial_runner.IsAnyActive() && Objects.Find<PartyMembersList>() != null;

    private IEnumerator<Wait> Prompt()
    {
        if (review_prompt == null) yield break;
        // Null means that Prepare hasn't answered yet; the wait ends on true as well as on false.
        bool? is_ready = null;
        review_prompt.Prepare(success => is_ready = success);
        yield return Wait.Until(() => is_ready != null);
        if (is_ready == true) review_prompt.Show();
    }
}

/// <summary>The platform's own question. What the player answers stays between them.</summary>
public interface IReviewPrompt
{
    void Prepare(Action<bool> on_complete);

    void Show();
}

public enum RatingResponse
{
    /// <summary>
    /// Zero is already an answer, so a profile that was never asked must hold -1 for HasAsked to be
    /// false.
    /// </summary>
    NONE     = -1,
    NO       = 0,
    YES      = 1,
    PROMPTED = 2,
}
