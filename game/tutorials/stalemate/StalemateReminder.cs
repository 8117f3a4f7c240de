using Engine;

namespace Vostle;

/// <summary>The advice that a tap on the sign "STUCK" brings. It closes with the sign.</summary>
public sealed class StalemateReminder : Component
{
    /// <summary>Seconds for which the advice is shown.</summary>
    private const double read_for = 7;

    private TutorialDialogueMessage? advice;

    public TutorialDialogue dialogue;

    public void Advise()
    {
        if (dialogue.active_messages.Count > 0) return;
        dialogue.Say("This fight drags on. HOME brings your team back and heals everybody.", read_for);
        advice = dialogue.active_messages[^1];
    }

    protected override void Destroyed() => advice.OrNone()?.Close();
}
