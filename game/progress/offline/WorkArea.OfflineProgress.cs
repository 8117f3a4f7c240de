/*
 * Opens the time-away summary and passes its figures to the screen's Init.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToOfflineProgress(double time_away, long away_gold, List<CharacterInstance?> away_characters) =>
        Go<OfflineProgressDialog>("offline_progress", screen =>
            screen.Init(time_away, away_gold, away_characters));
}
