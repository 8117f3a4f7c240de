using Engine;

namespace Vostle;

/// <summary>A comfort for a team that has fallen in the tower: one spin, and always a prize.</summary>
public sealed partial class WheelOfWoe : Component, IAppPause
{
    private const float fade_in_time = 0.5f, fade_out_delay = 0.5f, fade_out_time = 1;

    private IReadOnlyList<WheelSliceDef> slices;
    private Routine idle;
    private int winning_slice_idx = -1;
    private bool can_spin = true, is_paid;

    public Template slice_token_fab;
    public SceneObject content_container;
    /// <summary>All of the wheel but the hub's button.</summary>
    public SceneObject disc;
    /// <summary>The signs on the wheel, in the order of the slices.</summary>
    public List<SceneObject> slice_token_positions;
    public QVButton spin_button;
    public WheelPrize prize;
    public Action? on_after_spin;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Created() => content_container.Get<Group>()!.Alpha = 0;

    /// <param name="on_complete">Runs once the prize is there, whatever happens to the wheel.</param>
    public void Init(Action? on_complete) => on_after_spin = on_complete;

    protected override void Started()
    {
        slices = WheelSlices.Make(Profile.data.furthest_tower_map_reached_idx with { world_id = WorldID.TOWER });
        for (int i = 0; i < slices.Count; i++) Templates.Make<SliceToken>(slice_token_fab, slice_token_positions[i]).Init(slices[i]);
        spin_button.OnClick += StartSpin;
        idle = Run(Idle());
        content_container.Get<Group>()!.Fade(1, fade_in_time).Real();
        PlaySfx(wah_clip);
    }

    /// <summary>The prize is settled here; the lights only show it.</summary>
    public void StartSpin()
    {
        if (!can_spin) return;
        can_spin = spin_button.Interactable = false;
        winning_slice_idx = WheelSlices.Draw(slices);
        int segment = WheelSlices.GetFirstSegmentIdx(slices, winning_slice_idx) + EngineRandom.Range(0, slices[winning_slice_idx].num_segments);
        Run(Spin(segment));
    }

    /// <summary>Pays what was drawn, and only once.</summary>
    public void Payout()
    {
        if (winning_slice_idx < 0 || is_paid) return;
        is_paid = true;
        var (won, quantity) = (slices[winning_slice_idx].prize, slices[winning_slice_idx].quantity);
        switch (won)
        {
            case PrizeID.SMALL_GOLD or PrizeID.LARGE_GOLD: Profile.AddGold(quantity, SourcesAndSinks.TOWER_WHEEL); break;
            case PrizeID.SMALL_GEM or PrizeID.LARGE_GEM: Profile.AddGems(quantity, SourcesAndSinks.TOWER_WHEEL); break;
            case PrizeID.KEY: Profile.AddTowerKeys((int)quantity, SourcesAndSinks.TOWER_WHEEL); break;
            default:
                var dummy = Profile.CreateCharacter(CharacterDefStore.Get(PrizeIDHelpers.ToPersonality(won)), true, 1, null);
                Profile.AddCharacterToInventory(dummy, CharacterSourcesAndSinks.TOWER_WHEEL, true);
                break;
        }
    }

    private void Complete()
    {
        try { Payout(); }
        finally
        {
            var then = on_after_spin;
            on_after_spin = null;
            then.Raise();
        }
    }

    /// <summary>Whoever minimises the game may never come back to see where the light stops.</summary>
    public void Paused(bool paused)
    {
        if (paused) Payout();
    }

    protected override void Destroyed() => Complete();

    public void PrettyDestroy() => Get<Group>()!.Fade(0, fade_out_time).Delay(fade_out_delay).Real().OnComplete(() => Destroy(Owner));
}
