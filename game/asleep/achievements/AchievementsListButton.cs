/*
 * Links a button to the quest view beside it. Started hooks up both directions: a click makes a
 * new list dialog under the root canvas and opens it, and the view's on_achieve makes the button
 * punch its scale. Destroyed undoes the second link.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Opens a list of quests, and twitches when one is reached.</summary>
public sealed class AchievementsListButton : Component
{
    private const float size = 0.5f, time = 0.25f;
    private const int vibrato = 10;

    public Template achievement_list_dialog_fab;
    public AchievementsView achievements_view;

    protected override void Started()
    {
        Get<QVButton>()!.OnClick += () => Templates.Make<Dialog>(achievement_list_dialog_fab, EngineUtil.GetRootCanvas()!.Owner).Open();
        achievements_view.on_achieve += Twitch;
    }

    protected override void Destroyed()
    {
        // The view may be destroyed before this button, so it is only touched while it exists.
        if (achievements_view.Exists()) achievements_view.on_achieve -= Twitch;
    }

    private void Twitch(Achievement achievement)
    {
        // A reached quest starts no second punch while the owner is still animating, so several at
        // once give one twitch.
        if (!Tweens.IsAnimating(Owner)) Owner.PunchScale(new Vector2(size), time, vibrato).Real();
    }
}
