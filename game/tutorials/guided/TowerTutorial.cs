using Engine;

namespace Vostle;

public sealed class TowerTutorial() : Tutorial("tower")
{
    private const string explanation =
        "You can now access the Tower in your home base. Reclaim each floor of the Tower to earn highly valuable wildcard monsters known as \"Dummies\".";

    /// <summary>The player has found the screen without help.</summary>
    public bool did_self_direct;

    protected override bool IsTime()
    {
        did_self_direct = GetScreen<TowerEntryScene>() != null;
        return did_self_direct && IsHome || IsIdleAtHome && Profile.HasUnlockedTower();
    }

    protected override IEnumerator<Wait> DoRun()
    {
        SaveProgress();
        if (did_self_direct) Mention(explanation, 10, DialogueCharacter.NONE);
        else
        {
            BlockHud(true);
            Ask(explanation, DialogueCharacter.NONE);
            yield return Wait.Until(static () => Objects.Find<FastTravelUI>() != null);
            Point(Scene.fast_travel_ui.tower_button, 0, -4);
            yield return Wait.Until(static () => GetScreen<TowerEntryScene>() != null);
            Clear();
        }
        is_finished = true;
    }
}
