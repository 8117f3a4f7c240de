using Engine;

namespace Vostle;

/// <summary>Speech bubbles of the guide, and short messages.</summary>
public sealed class TutorialDialogue : Component
{
    /// <summary>Negative seconds: until it is tapped or dismissed. The result ends when the bubble begins to close.</summary>
    public IPending? Say(
        string message, double ttl, bool is_skippable = true, DialogueCharacter character = DialogueCharacter.NONE,
        DialogueExpression expression = DialogueExpression.NORMAL, DialoguePosition position = DialoguePosition.BOTTOM) => null;

    /// <summary>Only when nobody speaks.</summary>
    public void MaybeSay(string message, double ttl, bool is_skippable) { }

    public void Dismiss(bool ugly) { }

    public void SetFontSize(float size) { }
}
