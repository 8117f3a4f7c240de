/*
 * Plays a defeat in the tower through to the wheel's payment, with one bench for each of several
 * prizes. Open prepares the profile and starts Fall, which runs beside it: Fall travels, lets the
 * team die and presses the button, while Open waits for the wheel, the prize and the return home.
 * Each subclass gives the number to draw and tells by HasPrize how the payment shows in the
 * profile.
 */
using Engine;

namespace Vostle;

/// <summary>A team falls in the tower, and the wheel stops at a prize that is known before.</summary>
public abstract class WheelBench(double draw, int floor = 3) : ScreenBench
{
    protected static VostleProfileData Data => VostleUtil.GetProfile().data;

    public override void Open()
    {
        TravelBench.MakeVeteran();
        (Data.furthest_tower_map_reached_idx, Data.num_tower_keys) = (new(0, floor, WorldID.TOWER), 1);
        BenchPage.OpenGame(() => VostleUtil.GetPlayScene()!.Run(Fall()));
        Until("the wheel is there", static () => Objects.Find<WheelOfWoe>() != null, 20);
        CheckPixels();
        CheckTexts();
        Until("the prize is paid", HasPrize, 20);
        Until("everybody is at home", static () => VostleUtil.GetWorld()!.GetCurrentChunk()!.idx.IsHome() && HasTeam(VostleUtil.GetPlayScene()!), 10);
    }

    protected abstract bool HasPrize();

    /// <summary>
    /// False as well while there is no party at all, so the waits simply go on.
    /// </summary>
    private static bool HasTeam(PlayScene scene) => scene.GetPlayerParty()?.GetLeader() != null;

    private IEnumerator<Wait> Fall()
    {
        yield return Wait.Until(static () => VostleUtil.GetPlayScene() is { IsPartyFree: true } scene && HasTeam(scene));
        Objects.Find<FastTravelUI>()!.GetFastTraveler().GoToTower(static _ => { });
        yield return Wait.Until(static () =>
            VostleUtil.GetWorld()!.GetCurrentChunk()?.idx.world_id == WorldID.TOWER && !VostleUtil.GetPlayScene()!.world_generator.IsTransitioning());
        // Goes through a snapshot, since the party's own list may change as its members die.
        using (var members = Snapshot.Of(VostleUtil.GetPlayScene()!.GetPlayerParty()!.GetViewMembers()))
            foreach (var member in members) member.PrettyDie(null);
        yield return Wait.Until(static () => Objects.Find<WheelOfWoe>() != null);
        // Leaves the wheel at rest for a moment before the spin changes the picture.
        yield return Wait.RealSeconds(1);
        // Replaced only now, right before the press, so that the travel and the fight still draw
        // ordinary numbers.
        EngineRandom.Source = new Fixed(draw);
        Objects.Find<WheelOfWoe>()!.spin_button.Press();
    }

    private sealed class Fixed(double draw) : RandomSource
    {
        /// <summary>
        /// Gives the same number at each call, so the spin's result doesn't depend on how many
        /// draws come before it.
        /// </summary>
        public override double NextDouble() => draw;
    }
}

public sealed class WheelKeyBench() : WheelBench(0.1)
{
    protected override bool HasPrize() => Data.num_tower_keys == 1;
}

public sealed class WheelLargeGemsBench() : WheelBench(0.25)
{
    /// <summary>
    /// Must be met exactly, at 1299 gems: a gem from elsewhere would keep the bench waiting.
    /// </summary>
    protected override bool HasPrize() => Data.gems == 1284 + 15;
}

public sealed class WheelLargeGoldBench() : WheelBench(0.35)
{
    /// <summary>
    /// A lower bound of 52,213,950, so further gold from elsewhere does no harm.
    /// </summary>
    protected override bool HasPrize() => Data.gold >= 48_213_950 + 4_000_000;
}

/// <summary>
/// Starts from floor 7 instead of 3, because the dummy on the wheel depends on the tower's
/// progress.
/// </summary>
public sealed class WheelDummyBench() : WheelBench(0.46, floor: 7)
{
    protected override bool HasPrize() => Data.character_inventory.Exists(static monster => monster.def.personality == CharacterPersonality.GREATER_DUMMY_EPIC);
}

public sealed class WheelSmallGoldBench() : WheelBench(0.6)
{
    protected override bool HasPrize() => Data.gold >= 48_213_950 + 400_000;
}

public sealed class WheelSmallGemsBench() : WheelBench(0.9)
{
    protected override bool HasPrize() => Data.gems == 1284 + 5;
}
