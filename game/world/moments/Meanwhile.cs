using Engine;

namespace Vostle;

/// <summary>
/// What happened while the window was open and nobody looked, on a slip of paper in the sky. Who has beaten the team stands on the grass:
/// <see cref="LastDefeat"/>.
/// </summary>
public sealed class Meanwhile : Component, IFrame
{
    private const float long_enough = 180, time_to_read = 10, fade_time = 0.25f, time_to_notice = 1.5f, beside_icons = 30;

    private readonly List<CharacterInstance> joined = [];
    private VostleProfileModel profile;
    private WorldChunkIndex best_map, best_outpost;
    private CharacterPersonality? beaten_boss;
    private long gold;
    private float time_idle, time_left;
    private double time_gone, back_at;

    public WorkArea work_area;
    public SystemMessages news;
    public ConditionalIcons icons;
    /// <summary>Lies there only while it can be seen. Taps go through it to the fight.</summary>
    public Group paper;
    public Label time_text;
    public Label gold_text;
    public Label maps_text;
    public Label outpost_text;
    public Label boss_text;
    public Label more_text;
    public SceneObject joined_row;
    public List<CharacterPortrait> portraits;

    public bool IsShown => paper.Alpha > 0;

    protected override void Started()
    {
        profile = VostleUtil.GetProfile();
        profile.on_change_gold += CountGold;
        profile.on_add_character_to_inventory += CountMonster;
        StartAnew();
    }

    /// <summary>The profile outlives the scene.</summary>
    protected override void Destroyed()
    {
        if (profile == null) return;
        profile.on_change_gold -= CountGold;
        profile.on_add_character_to_inventory -= CountMonster;
    }

    /// <summary>What a closed or minimised game has earned is told by its own summary.</summary>
    private void CountGold(long amount, long balance, SourcesAndSinks source)
    {
        if (amount > 0 && source != SourcesAndSinks.OFFLINE_PROGRESS) gold = Util.AddSaturated(gold, amount);
    }

    private void CountMonster(CharacterInstance monster, CharacterSourcesAndSinks source)
    {
        if (source != CharacterSourcesAndSinks.OFFLINE_PROGRESS) joined.Add(monster);
    }

    public void NoteVictory(CharacterPersonality boss) => beaten_boss = boss;

    private void StartAnew()
    {
        beaten_boss = null;
        (best_map, best_outpost, gold) = (profile.data.furthest_map_reached_idx, profile.data.furthest_outpost_reached_idx, 0);
        joined.Clear();
        time_gone = 0;
    }

    public void Frame(float dt)
    {
        float before = time_idle;
        time_idle = Input.TimeIdle;
        time_gone += EngineUtil.SeenDt;
        if (time_idle < before)
        {
            if (before >= long_enough)
            {
                Write();
                back_at = Clock.RealNow;
            }
            // A mouse that only crosses the window on its way reads nothing: it will be told again, with what comes until then.
            else if (Clock.RealNow - back_at > time_to_notice) StartAnew();
        }
        if (paper.Owner.Active) Show();
    }

    private void Write()
    {
        var data = profile.data;
        time_text.Text = $"Last {OfflineProgressDialog.Describe(time_gone, 0)}";
        Put(gold_text, gold > 0, $"+{NumberAbbreviator.Suffix(gold, 3)}");
        Put(maps_text, data.furthest_map_reached_idx > best_map, $"{best_map} > {data.furthest_map_reached_idx}");
        Put(outpost_text, data.furthest_outpost_reached_idx > best_outpost, $"Map {data.furthest_outpost_reached_idx}");
        Put(boss_text, beaten_boss != null, beaten_boss is { } boss ? $"{CharacterDataHelpers.GetLocalizedString(boss)} fell" : "");

        joined_row.Active = joined.Count > 0;
        joined.StableSort(static monster => -(int)monster.def.rarity);
        for (int i = 0; i < portraits.Count; i++)
        {
            portraits[i].Owner.Active = i < joined.Count;
            if (i < joined.Count) portraits[i].Init(joined[i], false);
        }
        more_text.Text = joined.Count > portraits.Count ? $"+{joined.Count - portraits.Count}" : "";
        if (gold > 0 || joined.Count > 0 || maps_text.Owner.Parent!.Active || outpost_text.Owner.Parent!.Active) (time_left, paper.Owner.Active) = (time_to_read, true);
    }

    private static void Put(Label label, bool has_content, string text)
    {
        label.Owner.Parent!.Active = has_content;
        label.Text = text;
    }

    /// <summary>It makes room for whatever else comes there, and is read on afterwards.</summary>
    private void Show()
    {
        float dt = EngineUtil.SeenDt;
        bool is_free = IsSkyFree();
        paper.Alpha = Math.Clamp(paper.Alpha + (is_free && time_left > 0 ? dt : -dt) / fade_time, 0, 1);
        paper.Owner.Active = time_left > 0 || paper.Alpha > 0;
        // Far from the fight, but never over an icon.
        paper.Owner.Get<Rectangle>()!.X = icons.Owner.Children.Count > 0 ? beside_icons : 0;
        if (!is_free || time_left <= 0) return;
        time_left -= dt;
        // A finger that was tapping for speed here hasn't seen it yet.
        if (time_left < time_to_read - time_to_notice && Input.TimeSinceTouch <= 0 && Ui.Covers(paper.Owner, Input.Pointer)) time_left = 0;
    }

    /// <summary>Nothing that can be pressed lies there: no shop, card, lesson, page, sign, offer or sticker.</summary>
    private bool IsSkyFree() =>
        Ui.ViewOf(Owner) != null && !news.IsSkyTaken && !icons.HasWordsOut && work_area.Get<FabSceneManager>()?.current_scene.OrNone()?.Get<OfflineProgressDialog>() == null
        && IsWorldSeen(time_text.Owner) && IsWorldSeen(paper.Owner);

    private static bool IsWorldSeen(SceneObject under) => Ui.Hits(Ui.Centre(under)).FirstOrDefault()?.Get<MovementControls>() != null;
}
