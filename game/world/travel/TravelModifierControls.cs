/*
 * Keeps the mode and pause buttons in step with the game. Init connects the events, and Sync
 * redraws the mode button and decides whether the controls are shown, after a click as after each
 * change of map. A click on the mode button changes both the generator and the saved profile. The
 * pause runs through pause_toggle, whose handler tells the Pauser and makes or removes the
 * highlighter; Back and Frame end a pause by setting that toggle.
 */
using Engine;

namespace Vostle;

/// <summary>Switches between push and hold mode, and between running and pause.</summary>
public sealed class TravelModifierControls : Component, IFrame
{
    private const string
        hold_explanation = "In HOLD MODE your team will automatically return home before the next unclaimed outpost. "
            + "Use it to avoid unintended ulterbrink expansion while distracted or AFK.",
        push_explanation = "In PUSH MODE your team will attempt to conquer new outposts and expand your ulterbrink.";

    public const string pause_tag = "pause_toggle";
    /// <summary>The rank among those who listen to the back key.</summary>
    private const float back_priority = 1;
    /// <summary>Seconds for which an explanation is shown, and for which a pause goes on that can't be ended.</summary>
    private const float explanation_time = 6, patience = 1;

    /// <summary>
    /// Lies far enough before 0 that an explanation at second 0 isn't held back.
    /// </summary>
    private double last_message_time = -1;
    /// <summary>
    /// Exists while the player's own pause lasts; Back, Frame and World_On_Change_Chunk tell by it
    /// whether there is a pause to end.
    /// </summary>
    private OverlayHighlighter? overlay_highlighter_go;
    private Tween strobe_tween;
    private bool has_inited;

    public ConfirmedButton travel_mode_toggle;
    public Label push_toggle_label;
    public Label push_toggle_icon;
    public Label push_toggle_confirm_label;
    public Image travel_mode_strobe;
    public QVToggle pause_toggle;
    public Label pause_toggle_label;
    public Label pause_toggle_icon;
    public Template overlay_highlighter_fab;
    /// <summary>Seconds.</summary>
    public double min_time_between_messages = 0.25;
    public World world;
    public WorldGenerator? world_generator;
    public TutorialDialogue dialogue;

    protected override void Started() => EngineUtil.GetKeyEvents()?.AddListener(Key.Escape, Back, back_priority);

    protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Back, back_priority);

    /// <summary>The back key ends the player's pause, unless the shop has opened over it.</summary>
    private bool Back()
    {
        if (!overlay_highlighter_go.Exists() || Ui.ViewOf(Owner) == null) return true;
        pause_toggle.isOn = true;
        return false;
    }

    public void Frame(float dt)
    {
        // Without a highlighter the comparison with null is false, and nothing happens.
        if (overlay_highlighter_go.OrNone()?.shut_for > patience) pause_toggle.isOn = true;
    }

    public void Init(WorldGenerator world_generator)
    {
        this.world_generator = world_generator;
        if (travel_mode_toggle == null) return;
        // Comes before the check of has_inited, so that a repeated Init still refreshes the
        // button.
        Sync(world_generator.GetTravelMode(), false);
        if (has_inited) return;
        // The handlers may be added only once: with two of them, a single click would switch the
        // mode and switch it straight back.
        has_inited = true;
        SyncPauseButton(true);
        world_generator.on_farm += WorldGeneratorOnFarm;
        travel_mode_toggle.OnClick += OnClickTravelModeToggle;
        pause_toggle.onValueChanged += Pause_Toggle_OnValueChanged;
        world.on_change_chunk += World_On_Change_Chunk;
        // Made once and paused; from then on Sync plays it or stops it.
        strobe_tween = travel_mode_strobe.Fade(1, 0.25f).Loops(Tweens.Endless, LoopMode.BackAndForth).Bind(Owner);
        strobe_tween.Pause();
    }

    /// <summary>
    /// Redraws the controls for the given mode and the current map, and leaves them as they are
    /// while there is no map. The explanation is spoken only if do_inform is set, which the
    /// player's click does and a change of map doesn't.
    /// </summary>
    public void Sync(TravelMode mode, bool do_inform)
    {
        if (!world.GetCurrentChunk().Exists()) return;
        var idx = world.GetCurrentChunk()!.idx;
        var progress = VostleUtil.GetProfile().data;
        // Shown only in the regular world beyond its map 0, and only once the player has reached
        // an outpost past 0 or a later depth.
        Owner.Active = idx.world_id == WorldID.REGULAR && idx.distance_idx >= 1
            && (progress.furthest_outpost_reached_idx.distance_idx >= 1 || progress.furthest_map_reached_idx.depth_idx >= 1);

        // Any mode other than PUSH, NONE included, is drawn as HOLD.
        bool is_pushing = mode == TravelMode.PUSH;
        string name = is_pushing ? "PUSH" : "HOLD", other = is_pushing ? "HOLD" : "PUSH";
        push_toggle_label.Text = name + "\nMODE";
        push_toggle_icon.Text = is_pushing ? ">>" : "<<";
        push_toggle_confirm_label.Text = $"SWITCH TO\n{other}?";
        travel_mode_toggle.Get<RaisedFace>()!.Color = is_pushing ? ButtonColor.GREEN : ButtonColor.BLUE;

        // True on the last map before the next unclaimed outpost: with that outpost at distance
        // 20, the ring pulses at distance 19 in hold mode.
        bool is_turning_back = !is_pushing && world.GetNextUnclaimedOutpost() == idx with { distance_idx = idx.distance_idx + 1 };
        travel_mode_strobe.Enabled = is_turning_back;
        if (is_turning_back) strobe_tween.Play();
        else strobe_tween.Pause();

        // Of two clicks within a quarter of a second only the first is explained, though both
        // switch the mode.
        if (!do_inform || QVTime.instance.NowSecs - last_message_time <= min_time_between_messages) return;
        last_message_time = QVTime.instance.NowSecs;
        Explain(is_pushing ? push_explanation : hold_explanation);
    }

    /// <summary>Shows the pause button's face. True: the game runs.</summary>
    public void SyncPauseButton(bool val)
    {
        pause_toggle_label.Text = val ? "PAUSE" : "CONTINUE";
        pause_toggle_icon.Text = "||";
        // The bars belong to "PAUSE" and are hidden beside "CONTINUE".
        pause_toggle_icon.Owner.Active = val;
        pause_toggle.Get<RaisedFace>()!.Color = val ? ButtonColor.PLUM : ButtonColor.GOLD;
    }

    private void OnClickTravelModeToggle()
    {
        var profile = VostleUtil.GetProfile();
        // The saved mode decides, not the generator's, and whatever isn't FARM becomes FARM.
        var mode = profile.data.travel_mode == TravelMode.FARM ? TravelMode.PUSH : TravelMode.FARM;
        world_generator?.SetTravelMode(mode);
        profile.data.travel_mode = mode;
        profile.SaveLocal();
        Sync(mode, true);
    }

    private void Pause_Toggle_OnValueChanged(bool val)
    {
        // The toggle is on while the game runs, so its value is turned round for the Pauser.
        Pause(!val);
        if (val) FadeOut();
        else
        {
            overlay_highlighter_go = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetRootCanvas()!.Owner);
            // A question that comes meanwhile must not lie in the dark.
            overlay_highlighter_go.Owner.SiblingIndex = 0;
            overlay_highlighter_go.Init(pause_toggle.Get<Rectangle>()!, 0.7f, null);
        }
        SyncPauseButton(val);
    }

    private void World_On_Change_Chunk(WorldChunk chunk, int og_idx)
    {
        // Destroyed takes off only the key listener, so the world can still call this once the
        // component is gone.
        if (!this.Exists()) return;
        // Must come before the check of Owner.Active, which Sync sets for the new map.
        Sync(world_generator!.GetTravelMode(), false);
        if (!overlay_highlighter_go.Exists() || Owner.Active) return;
        // At home and in other worlds the button that ends the pause isn't shown.
        Pause(false);
        // The steps that the toggle's handler takes for true are taken here one by one, as the
        // highlighter has to go by itself before FadeOut lets go of it.
        pause_toggle.RawSet(true);
        SyncPauseButton(true);
        overlay_highlighter_go.GoByItself();
        FadeOut();
    }

    /// <summary>
    /// The generator reports a turn home in hold mode; this explanation isn't subject to the
    /// minimum time between messages.
    /// </summary>
    private void WorldGeneratorOnFarm()
    {
        travel_mode_toggle.Owner.PunchScale(new(1, 1), 0.25f);
        Explain(hold_explanation);
    }

    private static void Pause(bool is_paused) => Pauser.instance.Pause(is_paused, pause_tag);

    /// <summary>
    /// Can be called without a highlighter. Clearing the field tells Back and Frame that no pause
    /// is left.
    /// </summary>
    private void FadeOut()
    {
        overlay_highlighter_go.OrNone()?.PrettyDestroy();
        overlay_highlighter_go = null;
    }

    private void Explain(string text) => dialogue.Say(text, explanation_time);
}
