/*
 * Opens the page of gifts; AdsScene fills itself when it starts.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToAdsScene() => Go<AdsScene>("ads", screen => screen.Init());
}
