using Engine;

namespace Vostle;

/// <summary>Two bubbles: the guide speaks below, and a message waits above.</summary>
public sealed class DialogueBench : SceneTest
{
    private static TutorialDialogue Host => Objects.Find<TutorialDialogue>()!;

    public override void Open()
    {
        BenchPage.OpenGame(static () =>
        {
            Host.Say("Take a peek at the quests that just became available before heading out again.", 60, true, position: DialoguePosition.TOP);
            Host.Say(
                "Aside from levels, monsters can be powered up with Traits. Tap a monster's column to see more details about them and their traits.",
                -1, true, DialogueCharacter.DARKNESS);
        });
        Until("the guide is there", static () => Objects.FindName("portrait_holder")?.Child("image")?.Get<Image>() is { Color.A: >= 1 }, 3);
        Step("Dismiss", static () => Host.Dismiss(false));
        Until("all are gone", static () => Objects.FindAll<TutorialDialogueMessage>().Count == 0 && Host.portrait_holder == null, 3);
    }
}
