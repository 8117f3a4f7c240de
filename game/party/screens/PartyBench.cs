/*
 * Opens the game with the bench's monsters, checks the party screen, then presses the button for
 * other numbers and the second tab.
 */
using Engine;

namespace Vostle;

/// <summary>The party screen with five very different monsters.</summary>
public sealed class PartyBench : ScreenBench
{
    private static PartyMembersList Screen => Objects.Find<PartyMembersList>()!;

    public override void Open()
    {
        BenchMonsters.OpenGame();
        Until("the screen is there", static () => Objects.Find<PartyMembersList>() != null);
        CheckPixels();
        CheckTexts();
        Step("other numbers", static () => Screen.cycle_button.Press());
        Step("second team", static () => Screen.tab_buttons[1].Press());
        // Free columns come first: with two members in five columns, 0 to 2 are free and 3 is the
        // first filled one.
        Check("two members after three free places", static () =>
            Screen.list_container.Children.Count == 5 && Screen.list_container.Children[3].Get<PartyMembersListItem>() != null);
    }
}
