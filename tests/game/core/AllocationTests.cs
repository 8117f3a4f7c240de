/*
 * Guards that the running game allocates nothing per frame, at home, with tutorials waiting, while
 * drawing, and with a remark and a tooltip on screen. Each measurement follows a run that lets
 * one-time allocations happen first.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AllocationTests : GameFixture
{
    /// <summary>Also while many tutorials wait for their time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quiet_game_makes_no_garbage(bool has_much_to_learn)
    {
        host.Frame();
        // Without their progress entries the other tutorials count as unlearned and become active,
        // more than 15 as checked below.
        if (has_much_to_learn) Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key is not ("startup" or "rarity_boost"));
        PlayAtHome();
        host.Run(10);
        Assert.Equal(has_much_to_learn, Objects.Find<TutorialRunner>()!.active_tutorials.Count > 15);
        Assert.Equal(0, host.AllocatedBytes(120));
        host.Draws = true;
        host.Run(1);
        Assert.Equal(0, host.AllocatedBytes(60));
    }

    [Fact]
    public void Neither_a_remark_nor_a_button_under_the_resting_mouse_makes_garbage()
    {
        PlayAtHome();
        Uncover();
        host.Pointer = Input.Mouse;
        host.Tap("cycle_button");
        host.MovePointer(default);
        Scene.dialogue.Say("There is more to tell.", 60, character: DialogueCharacter.DARKNESS);
        host.Run(10);
        // The pointer was moved away before, so it now enters the button afresh and brings up the
        // tooltip.
        host.MovePointer(Ui.Centre(Objects.FindName("cycle_button")!));
        host.Run(5);
        Assert.NotNull(Objects.Find<Tooltip>());
        Assert.Equal(0, host.AllocatedBytes(120));
    }
}
