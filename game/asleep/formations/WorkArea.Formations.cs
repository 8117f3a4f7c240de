/*
 * Opens the formations screen and hands it the action for its back button.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToFormationsScene(Action on_back) =>
        Go<FormationsScene>("formations", screen => screen.Init(on_back));
}
