using Engine;

namespace Vostle;

/// <summary>The guide takes off the mask, in the second dimension.</summary>
public sealed class PrestigeTutorial() : Tutorial("prestige")
{
    protected override bool IsTime() => Profile.data.furthest_map_reached_idx.depth_idx >= 1 && Map?.idx.distance_idx == 0;

    protected override IEnumerator<Wait> DoRun()
    {
        BlockHud(true);
        SaveProgress();
        foreach (string text in (string[])
            [
                "You fool!!!", "I AM THE DARKNESS!!",
                "You played right into my hand, and weakened the Old Gods enough for me to return without resistance.",
                "I've been directing my army of darkness from the top of your tower this entire time.", "Thanks for your help!",
            ])
            yield return Listen(text, face: DialogueExpression.UNMASKED);
        is_finished = true;
    }
}
