using Engine;

namespace Vostle;

/// <summary>The lesson about the first monster beyond the team. It speaks as long as the monster's card is there, and slows its countdown.</summary>
public sealed class NaturalDropTutorial() : Tutorial("natural_drops")
{
    /// <summary>Speed of the card's countdown while the lesson speaks.</summary>
    private const float slow = 0.25f;

    public RerollableDropItem? rerollable_view;

    protected override bool IsTime() =>
        Profile.GetTutorialProgress("return_home") > 0 && (rerollable_view = Objects.Find<RerollableDropItem>()) is { is_closing: false };

    protected override IEnumerator<Wait> DoRun()
    {
        var card = rerollable_view!;
        card.SetTimeScale(slow);
        Ask(
            "Oooh your first extra capture! It'll go to your backpack, where you can hold a limited number of monsters. "
            + "You can equip this monster to replace a monster in your team, or you can consume them to level up another monster or trait.",
            DialogueCharacter.NONE);
        SaveProgress();
        yield return Wait.Until(() => !card.Exists());
        Dialogue.Dismiss(false);
        is_finished = true;
    }
}
