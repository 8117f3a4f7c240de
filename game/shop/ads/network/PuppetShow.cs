using Engine;

namespace Vostle;

/// <summary>A short show in place of a video, in which a monster tells what it can do. The game is paused meanwhile. Closed early, it doesn't count.</summary>
public sealed partial class PuppetShow : Component, IFrame
{
    private const float curtain_time = 0.4f;
    /// <summary>How far each half of the curtain goes aside, in layout units.</summary>
    private const float opening = 112;
    /// <summary>The most seconds of a frame that count as watched.</summary>
    private const float longest_frame = 0.1f;
    /// <summary>The most letters that can be read while the show lasts.</summary>
    private const int longest_text = 100;

    private static CharacterDef? last_star;
    /// <summary>The last star was one of the player's own monsters.</summary>
    private static bool is_own;

    private float time_left;

    public float duration = 5;
    public FakeAd page;
    public Ribbon ribbon;
    public Image star, ability_icon;
    public Label ability_name, ability_text, reward_text;
    public ProgressBar progress;
    public Rectangle left_curtain, right_curtain;
    public SceneObject shadow, spectators;
    public Action? on_end;

    static PuppetShow() => Host.OnReset(static () => (last_star, is_own, next_act) = (null, false, 0));

    protected override void Created()
    {
        time_left = duration;
        Present(ChooseStar());
        Draw(opening);
        Act();
        Cheer();
    }

    /// <summary>Chooses by turns one of the player's own monsters and a stranger, none that can't be met yet, and never the last one again.</summary>
    private static CharacterInstance ChooseStar()
    {
        var profile = VostleUtil.GetProfile();
        int depth = profile.data.mono_furthest_map_reached_idx.depth_idx;
        var known = CharacterDefStore.GetAll().Values
            .Where(def => !def.is_boss && def.ability != TraitID.NONE && def.first_dimension >= 0 && def.first_dimension <= depth && def != last_star)
            .Select(static def => new CharacterInstance(0, def, true, 1, null)).Where(static monster => Describe(monster).Length <= longest_text).ToList();
        // The strongest of each kind, or a bag full of rats would leave the stage to them.
        var own = known.Select(one => profile.data.character_inventory.Where(monster => monster.def == one.def).MaxBy(static monster => monster.level))
            .OfType<CharacterInstance>().Where(static monster => Describe(monster).Length <= longest_text).ToList();
        is_own = !is_own && own.Count > 0;
        var star = Util.Choose(is_own ? own : known);
        last_star = star.def;
        return star;
    }

    private static string Describe(CharacterInstance monster) => monster.ability!.GetLocalizedDescription(monster);

    private void Present(CharacterInstance monster)
    {
        page.SetTitle(CharacterDataHelpers.GetLocalizedString(monster.def.personality));
        ribbon.Rarity = monster.def.rarity;
        star.Sprite = Enlarged.Of(CharacterDataHelpers.GetSprite(monster.def.personality, 0)!);
        ability_icon.Sprite = TraitHelpers.GetIcon(monster.def.ability);
        (ability_name.Text, ability_text.Text) = (TraitHelpers.GetLocalizedName(monster.def.ability), Describe(monster));
    }

    /// <summary>Moves each half of the curtain to its side, or back.</summary>
    private void Draw(float aside)
    {
        left_curtain.Owner.SlideX(left_curtain.X - aside, curtain_time).Ease(EaseKind.InOutSine).Real();
        right_curtain.Owner.SlideX(right_curtain.X + aside, curtain_time).Ease(EaseKind.InOutSine).Real();
    }

    public void Frame(float dt)
    {
        if (time_left <= 0) return;
        // While the game is minimised nobody sees the show, and that time doesn't count.
        time_left = Math.Max(0, time_left - Math.Min(Clock.RealDt, longest_frame));
        progress.SetProgress(1 - time_left / duration);
        reward_text.Text = time_left > 0 ? $"Your gift comes in {MathF.Ceiling(time_left)}" : "Thank you!";
        if (time_left <= 0) Run(End());
    }

    private IEnumerator<Wait> End()
    {
        page.close_button.Interactable = false;
        on_end.Raise();
        Draw(-opening);
        yield return Wait.RealSeconds(curtain_time);
        page.Close();
    }
}
