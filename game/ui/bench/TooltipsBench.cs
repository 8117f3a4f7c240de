/*
 * Opens the real game and puts one long bubble beside a thing near each side of the screen. Show
 * finds the TooltipHost and the named object and spawns the bubble there; CanBeRead then decides
 * when the last wait may end.
 */
using Engine;

namespace Vostle;

/// <summary>Bubbles beside things at the edges of the screen, where there is least room.</summary>
public sealed class TooltipsBench : SceneTest
{
    private const string message = "Increases the damage dealt by fire by 12.5 % while the whole team is alive";

    public override void Open()
    {
        BenchPage.OpenGame();
        Until("the game is there", static () => Objects.Find<TooltipHost>() != null);
        Step("at the edges", static () =>
        {
            Show("settings_button", HorizontalAlignment.RIGHT, VerticalAlignment.MIDDLE);
            Show("ads_button", HorizontalAlignment.MIDDLE, VerticalAlignment.TOP);
            Show("furthest_map", HorizontalAlignment.MIDDLE, VerticalAlignment.BOTTOM);
            Show("tab_0", HorizontalAlignment.LEFT, VerticalAlignment.MIDDLE);
        });
        // The count must be exactly 4, so a bubble that is still fading or fails the legibility
        // search keeps the wait going.
        Until("all of them can be read", static () => Objects.FindAll<Tooltip>().Count(CanBeRead) == 4);
    }

    private static bool CanBeRead(Tooltip bubble) => bubble.Get<Group>()!.Alpha == 1 && Legibility.Find(bubble.Owner).Count == 0;

    /// <summary>
    /// Relies on the first wait in Open: before it ends there may be no host to find.
    /// </summary>
    private static void Show(string name, HorizontalAlignment across, VerticalAlignment up) =>
        Objects.Find<TooltipHost>()!.Spawn(Objects.FindName(name)!, message, across, up, default);
}
