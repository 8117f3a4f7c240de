/*
 * Opens the buildings screen, plain or with one building's panel. For a panel, GoToBuilding first
 * lets Init make the cards and panels, then leaves the opening to a coroutine that waits for the
 * end of the frame.
 */
using Engine;

namespace Vostle;

public partial class WorkArea
{
    public void GoToBuildingsScene() => Go<BuildingsScene>("buildings", screen => screen.Init());

    public void GoToSecretLab(CharacterInstance? slot_0, CharacterInstance? slot_1) => GoToBuilding(screen => screen.OpenLab(slot_0, slot_1));

    public void GoToAltar() => GoToBuilding(screen => screen.OpenAltar());

    public void GoToRarifier(List<CharacterInstance> inputs) => GoToBuilding(screen => screen.OpenRarifier(inputs));

    private void GoToBuilding(Action<BuildingsScene> open) => Go<BuildingsScene>("buildings", screen =>
    {
        screen.Init();
        Run(OpenAtFrameEnd(screen, open));
    });

    /// <summary>The panel needs the screen's layout, and no touch may come in between.</summary>
    private static IEnumerator<Wait> OpenAtFrameEnd(BuildingsScene screen, Action<BuildingsScene> open)
    {
        // The block ends with the wait, before the panel opens.
        using (EngineUtil.BlockInterface()) yield return Wait.FrameEnd;
        // The screen may have gone during the wait.
        if (screen.Exists()) open(screen);
    }
}
