/*
 * Leads the player to an open portal and then tells its story in two spoken texts. IsTime decides
 * whether the lesson may start and records in did_self_direct whether the entry screen is already
 * open. DoRun relies on that flag: if it is set, the pointing and the blocked controls are skipped
 * and the story begins at once.
 */
using Engine;

namespace Vostle;

/// <summary>The lesson about a portal that has opened. Who speaks depends on whether the guide still wears the mask.</summary>
public sealed class AetherTutorial() : Tutorial("aether")
{
    /// <summary>The player has found the screen without help.</summary>
    public bool did_self_direct;

    /// <summary>
    /// A missing host counts as closed.
    /// </summary>
    private static bool IsOpen => VostleUtil.GetAetherEventHost()?.GetCurrentEvent() != null;

    /// <summary>The portal's button, among the icons beside the world.</summary>
    private static QVButton? Portal => Objects.FindName("aether_portal")?.GetInChildren<QVButton>();

    protected override bool IsTime()
    {
        if (!IsOpen) return false;
        did_self_direct = GetScreen<AetherEntryScene>() != null;
        // On the entry screen nothing else is asked; otherwise the player must be idle at home
        // with the portal's button present, which is why DoRun can use Portal without a null
        // check.
        return did_self_direct || IsIdleAtHome && Portal != null;
    }

    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        if (!did_self_direct)
        {
            Ask("A portal to the Aether has opened in your base. Access it in the top left.", DialogueCharacter.NONE);
            BlockHud(true);
            // Must follow BlockHud, which would otherwise shut off the very icons that hold the
            // portal.
            Top.BlockConditionalIcons(false);
            Point(Portal!, 0, -4);
            // The portal may close while one still reads.
            yield return Wait.Until(static () => GetScreen<AetherEntryScene>() != null || !IsOpen);
            // Reached whether the player entered or the portal closed, so the controls are freed
            // in both cases, and the story is still told.
            Clear();
            BlockHud(false);
        }
        // The mask stays on while the furthest depth index is 0; from 1 on, the Darkness speaks
        // with its own face.
        bool is_masked = Profile.data.mono_furthest_map_reached_idx.depth_idx < 1;
        var (speaker, face) = is_masked ? (DialogueCharacter.NONE, DialogueExpression.NONE) : (DialogueCharacter.DARKNESS, DialogueExpression.UNMASKED);
        // The cast gives the conditional a type, as two bracketed lists alone have none that
        // foreach could use.
        foreach (string text in is_masked
            ? (string[])
            [
                "The presence of the Darkness in your world is tearing apart the fabric of space and time. "
                + "Portals to worlds conquered by the Darkness in eons past are popping up every few weeks now.",
                "Enter the portal in your base for a glimpse of what awaits your world. "
                + "Maybe you'll find something there that can help you defeat the Darkness.",
            ]
            :
            [
                "My presence in this world is pulling the walls down around you. "
                + "Portals to worlds that I've conquered in eons past are popping up every few weeks now.",
                "Step inside and see what awaits your pathetic world. Maybe you'll find just the ticket you need to defeat me.",
            ])
            yield return Listen(text, speaker, face);
        is_finished = true;
    }
}
