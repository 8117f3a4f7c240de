using Engine;

namespace Vostle;

/// <summary>The lord of the tower: refills its keys each day, speaks after some floors and lets the tower at home grow.</summary>
public sealed class TowerLord : Component, IFrame
{
    private const float seconds_per_letter = 0.08f;

    public WorldGenerator world_generator;
    public FastTravelUI fast_travel_ui;
    public TutorialDialogue dialogue;
    /// <summary>True while the tower at home changes its look, or waits to do so until the party is back.</summary>
    public bool is_upgrade_pending;

    protected override void Started() => world_generator.on_beat_tower_level += OnBeatTowerLevel;

    public void Frame(float dt)
    {
        var profile = VostleUtil.GetProfile();
        if (profile.HasUnlockedTower() && AreKeysDue(QVTime.instance.NetworkNowSecs, profile.data.last_tower_reset_time)) profile.ReplenishTowerKeys();
    }

    /// <summary>Whether a new day has begun by the network's time, which is negative until it is known. The very first keys don't wait for it.</summary>
    internal static bool AreKeysDue(double now, double last)
    {
        if (last < 0) return true;
        if (now < 0) return false;
        long next = ((long)last / Util.seconds_per_day + 1) * Util.seconds_per_day;
        return now >= next || next > now + Util.seconds_per_day;
    }

    public void OnBeatTowerLevel(WorldChunkIndex wci)
    {
        var data = VostleUtil.GetProfile().data;
        bool is_first = data.mono_furthest_map_reached_idx.depth_idx < 1;
        int floors = WorldSegmentDefStores.Get(wci.world_id)!.GetWorldLength(data.furthest_tower_map_reached_idx.depth_idx);
        if (GetLine(wci, floors, is_first) is { } line)
            dialogue.Say(
                line, line.Length * seconds_per_letter, true, DialogueCharacter.DARKNESS,
                is_first ? DialogueExpression.NORMAL : DialogueExpression.UNMASKED, DialoguePosition.BOTTOM);
        if (wci.distance_idx + 1 == floors && wci.depth_idx < 2) Run(UpgradeTowerAtNextOpportunity(wci.depth_idx + 1));
    }

    internal static string? GetLine(WorldChunkIndex wci, int floors, bool is_first) => (wci.depth_idx, wci.distance_idx) switch
    {
        (0, 4) when is_first => "Nice work so far. Now I just want to know why all these monsters are in your tower!",
        (0, 4) => "Huh...I've got to admit I didn't expect you to get this far. Just 15 more floors until we meet face to face.",
        (0, 9) when is_first => "Halfway to the top of the tower. Interesting...",
        (0, 9) => "Halfway...savor it. It's as close as you're ever going to get.",
        (0, 14) => "Don't make me come down there.",
        (0, var floor) when floor + 1 == floors =>
            "You didn't really think you could reach me that easily, did you? "
            + "My minions are now twice as powerful and will have no problem preventing your ascent.",
        (1, var floor) when floor + 1 == floors => "My army of darkness feasts on your foolish persistence. Fully fused. We are legion. We are unstoppable.",
        _ => null,
    };

    /// <summary>Waits until the tower is seen, then changes its look. Meanwhile nothing can be touched.</summary>
    public IEnumerator<Wait> UpgradeTowerAtNextOpportunity(int level)
    {
        if (is_upgrade_pending) yield break;
        is_upgrade_pending = true;
        using var block = EngineUtil.BlockInterface();
        var button = fast_travel_ui.tower_button;
        try
        {
            while (Objects.FindTag("tower") == null) yield return Wait.Frame;
            button.Owner.Active = false;
            var tower = Objects.FindTag("tower")!.Get<WorldTower>()!;
            yield return Wait.For(tower.Run(tower.PrettySetLevel(level)));
        }
        finally
        {
            if (button.Exists()) button.Owner.Active = true;
            is_upgrade_pending = false;
        }
    }
}
