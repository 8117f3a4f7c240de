using Engine;

namespace Vostle;

public sealed class OfflineProgressTutorial() : Tutorial("offline_progress")
{
    protected override bool IsTime() => GetScreen<OfflineProgressDialog>() != null;

    protected override IEnumerator<Wait> DoRun()
    {
        BlockHud(true);
        yield return Listen(
            "Your team will continue to fight while you're away, earning valuable gold and capturing monsters while you sleep. "
            + "Upgrade your Barracks for more offline capture slots.", DialogueCharacter.NONE);
        SaveProgress();
        is_finished = true;
    }
}
