/*
 * Sends the player to the buildings screen once a second outpost has fallen, then leaves a hint
 * there. IsTime notes in did_self_direct whether that screen is already open, and DoRun then goes
 * straight to the hint.
 */
using Engine;

namespace Vostle;

public sealed class BuildingsTutorial() : Tutorial("buildings")
{
    /// <summary>Distance index of the first outpost.</summary>
    private const int first_outpost = 5;

    /// <summary>The player has found the screen without help.</summary>
    public bool did_self_direct;

    private static QVButton Button => Bottom.buildings_button;

    protected override bool IsTime()
    {
        did_self_direct = GetScreen<BuildingsScene>() != null;
        if (did_self_direct) return true;
        var data = Profile.data;
        // At depth 0 a distance index of 5 is not enough but 6 is; from depth 1 on, any distance
        // will do. A button without a LockedButton counts as unlocked.
        return (data.furthest_outpost_reached_idx.distance_idx > first_outpost || data.furthest_map_reached_idx.depth_idx > 0)
            && IsIdleAtHome && Button.Get<LockedButton>()?.IsLocked() != true;
    }

    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        if (!did_self_direct)
        {
            BlockHud(true);
            // Comes after the whole HUD is blocked, so that this button alone is given back.
            Bottom.BlockBuildingsButton(false);
            Ask(
                "Conquering that second outpost has unlocked buildings in your home base. Check it out.",
                DialogueCharacter.NONE, DialogueExpression.NONE, DialoguePosition.TOP);
            PointAtNavigation(Button);
            yield return Wait.Until(static () => GetScreen<BuildingsScene>() != null);
            Clear();
        }
        // Not waited for, so the lesson counts as finished while the hint may still be showing.
        Mention("Buy buildings to permanently upgrade your home base. Tap the building descriptions to see what upgrades are available.", 10);
        is_finished = true;
    }
}
