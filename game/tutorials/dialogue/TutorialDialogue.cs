using Engine;

namespace Vostle;

/// <summary>Speech bubbles of the guide, and short messages. They go on while the game is paused.</summary>
public sealed partial class TutorialDialogue : Component, IFrame, ILate
{
    internal const float usual_font_size = 10;

    private const int logged_letters = 20;

    /// <summary>The card of a new monster, while there is one.</summary>
    private RerollableDropItem? card;

    public Template tutorial_message_fab;
    public Template tutorial_message_top_fab;
    public SceneObject top_container;
    public SceneObject bottom_container;
    /// <summary>The bubbles that are shown, oldest first.</summary>
    public readonly List<TutorialDialogueMessage> active_messages = [];
    public float font_size = usual_font_size;

    /// <summary>Shows a bubble; with negative seconds it stays until it is tapped or dismissed. The result ends when the bubble begins to close.</summary>
    public IPending Say(
        string message, double ttl, bool is_skippable = true, DialogueCharacter character = DialogueCharacter.NONE,
        DialogueExpression expression = DialogueExpression.NORMAL, DialoguePosition position = DialoguePosition.BOTTOM)
    {
        bool is_bottom = position == DialoguePosition.BOTTOM;
        var container = is_bottom ? bottom_container : top_container;
        var bubble = Templates.Make<TutorialDialogueMessage>(is_bottom ? tutorial_message_fab : tutorial_message_top_fab, container);
        bubble.text.Size = font_size;
        bubble.Init(message, ttl, is_skippable, character, expression, position);
        bubble.on_destroy += () => active_messages.Remove(bubble);
        active_messages.Add(bubble);
        Ui.LayoutNow(bubble.Get<Rectangle>()!);
        Log.Info("[TUT]: " + message[..Math.Min(message.Length, logged_letters)]);
        return Run(bubble.Show());
    }

    /// <summary>Shows the bubble only when no other is there.</summary>
    public void MaybeSay(string message, double ttl, bool is_skippable)
    {
        if (active_messages.Count == 0) Say(message, ttl, is_skippable);
    }

    /// <summary>Closes all bubbles; ugly: at once, without a movement.</summary>
    public void Dismiss(bool ugly)
    {
        foreach (var bubble in active_messages)
            if (ugly) Destroy(bubble.Owner);
            else bubble.Close();
        active_messages.Clear();
    }

    /// <summary>The size of the bubbles that follow.</summary>
    public void SetFontSize(float size) => font_size = size;

    public void Frame(float dt) => ForgetPortraitWhenSilent();

    /// <summary>After all that may have changed in this frame.</summary>
    public void Late(float dt)
    {
        if (active_messages is not [.., { is_ready: true } newest]) return;
        if (card is not { IsLive: true }) card = Pauser.instance.IsHeldBy(DropMessages.pause_tag) ? Objects.Find<RerollableDropItem>() : null;
        // What the last card has hidden comes to light when it has faded.
        if (card is { is_closing: true, drop_messages.queued_items.Count: 0 }) return;
        bool is_new = newest.IsNew;
        Arrange(is_new, is_card_shown: card != null);
        if (is_new) SyncPortrait(newest);
        else KeepPortraitAtEdge();
    }
}
