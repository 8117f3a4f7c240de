/*
 * Shows a quest's description and rewards on a banner that slides in, and slides it out again
 * before destroying it. The template builds the banner and wires its labels and reward lines; Init
 * then has to be called with the data to fill them and start the slide and the sound.
 */
using System.Globalization;
using Engine;

namespace Vostle;

public sealed class AchievementNotificationData(Achievement achievement)
{
    public readonly string name = achievement.GetLocalizedName();
    public readonly string description = achievement.GetLocalizedDescription();
    public readonly AchievementRewards rewards = achievement.GetRewards()!;
}

/// <summary>A banner that slides in from the right, for a quest.</summary>
public sealed class AchievementNotification : Component
{
    /// <summary>
    /// The banner is 146 wide and hangs by its right edge, so a shift of 150 puts its left edge 4
    /// units beyond the screen side.
    /// </summary>
    private const float outside = 150, slide_time = 0.25f, sound_delay = 0.2f, gain = 0.5f;

    public AudioClip achieve_clip;
    public Label title;
    public SceneObject gold_reward;
    public SceneObject gem_reward;

    public void Init(AchievementNotificationData data)
    {
        title.Text = data.description;
        Show(gold_reward, data.rewards.gold);
        Show(gem_reward, data.rewards.gems);
        var place = Get<Rectangle>()!;
        // Read before the banner is moved out, because this is where the slide ends.
        float home = place.X;
        place.X = outside;
        Owner.SlideX(home, slide_time).Ease(EaseKind.OutBack).Real();
        Tweens.Later(sound_delay, () => EngineUtil.GetAudioPlayer()?.Play(achieve_clip, gain)).Real();
    }

    private static void Show(SceneObject reward, long amount)
    {
        // A reward of zero hides its whole line, icon included.
        reward.Active = amount > 0;
        reward.GetInAll<Label>()!.Text = amount.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The object is destroyed only when the slide has ended, or the banner would vanish at once.
    /// </summary>
    public void Dismiss() => Owner.SlideX(outside, slide_time).Real().OnComplete(() => Destroy(Owner));
}

/// <summary>
/// Game.Prepare finds the class by this mark and calls Register by its name, so that method must
/// stay public, static and without parameters.
/// </summary>
[Content]
public static class AchievementNotificationTemplate
{
    public static void Register() => Templates.Register("achievement_banner", Build);

    private static SceneObject Build()
    {
        var (title, gold, gems) = (Text.Body("", Align.Centre), Line.Of(Icon.Gold, Text.Body()), Line.Of(Icon.Gems, Text.Body()));
        return new("")
        {
            new Rectangle { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Pivot = new(1, 1), Anchored = new(0, -30), SizeOffset = new(146, 30) },
            Skin.Of("banner"), title.At(4, 5, 138, 10), Line.Of(gold, gems).In(4, 16, 138, 10, "rewards"),
            new AchievementNotification { achieve_clip = AudioClips.Get("achieve_clip"), title = title, gold_reward = gold.Owner, gem_reward = gems.Owner },
        };
    }
}
