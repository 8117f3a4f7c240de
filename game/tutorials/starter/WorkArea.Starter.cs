/*
 * Opens the starter selector through Go, with nothing to initialise.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToStarterSelectorScene() => Go<StarterSelectorScene>("starter_selector", static _ => { });
}
