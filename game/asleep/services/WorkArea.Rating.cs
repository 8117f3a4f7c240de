/*
 * Opens the rating question, which needs no setting up.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToRatingRequestScene() => Go<RatingRequestScene>("rating_request", static _ => { });
}
