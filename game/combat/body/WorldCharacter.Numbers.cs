using Engine;

namespace Vostle;

/// <summary>The numbers that float above it, and what it dealt and healed of late.</summary>
public partial class WorldCharacter
{
    private const int longest_history = 25, most_frames_between_numbers = 3, most_numbers = 4, most_behind = 2;
    /// <summary>In seconds.</summary>
    private const float number_time = 1.2f;
    /// <summary>A word counts as a number of this share of the party's least health: more than most blows, less than a great heal that comes with it.</summary>
    private const float word_share = 0.25f;
    /// <summary>In canvas units.</summary>
    private const float number_rise = 7, number_height = 45, beside_edge = 8;

    private readonly List<double> batch_dps = [];
    private float dps_update_ttl = 1;
    private int damage_view_ttl;

    public readonly List<DamageHistoryEntry> damage_history = [];
    public readonly List<DamageHistoryEntry> heal_history = [];
    public readonly List<DamageViewData> queued_damage_views = [];
    public readonly List<DamageView> damage_views = [];

    private void CreateHPBar()
    {
        hp_bar_go = Templates.Make(hp_bar_fab, Owner);
        hp_bar_go.Get<HPBar>()!.Init(this);
    }

    private void StepNumbers(float dt)
    {
        TickDamageHistory();
        if (dps_update_ttl <= 0)
        {
            dps_update_ttl = 1;
            float dps = GetDPS(), hps = GetHPS();
            if (dps > 0) instance.last_dps = dps;
            if (hps > 0) instance.last_hps = hps;
        }
        else dps_update_ttl -= dt;

        if (damage_view_ttl >= 1)
        {
            damage_view_ttl--;
            return;
        }
        if (queued_damage_views.Count > 0)
        {
            var views = MergeDamageViews(queued_damage_views);
            // The newest stands lowest and is read best: that is the number of a heal, not the words that come with it.
            views.StableSort(static view => view.IsWord ? 0 : 1);
            foreach (var view in views) SpawnText(view);
            queued_damage_views.Clear();
        }
        damage_view_ttl = EngineRandom.Range(0, most_frames_between_numbers);
    }

    public void QueueText(Damage damage, bool did_avoid, bool is_critical, bool is_heal, bool is_dispell, bool is_cure, WorldCharacter? from_who) =>
        queued_damage_views.Add(new(damage, did_avoid, is_critical, is_heal, is_dispell, is_cure, from_who));

    /// <summary>Hits of one kind from one dealer become one number.</summary>
    public static List<DamageViewData> MergeDamageViews(List<DamageViewData> views)
    {
        var merged = new List<DamageViewData>();
        foreach (var view in views)
        {
            if (FindLike(merged, view) is not { } same)
            {
                merged.Add(view with { damage = new(view.damage) });
                continue;
            }
            same.damage.amount += view.damage.amount;
            same.damage.secondary_amount += view.damage.secondary_amount;
        }
        return merged;
    }

    private static DamageViewData? FindLike(List<DamageViewData> views, DamageViewData view)
    {
        foreach (var other in views)
            if (other.IsLike(view)) return other;
        return null;
    }

    public void SpawnText(DamageViewData data)
    {
        // A number rises above where the picture stands: the picture itself turns when its monster dies.
        float x = character_renderer.Owner.Parent!.X * EngineUtil.pixels_per_unit
            + (allegiance == CharacterAllegiance.MONSTER ? 8 : 0) + (IsEnemyBoss() ? 16 : 0);
        var view = Pool.Take<DamageView>(damage_text_fab);
        view.is_last = has_died;
        view.SpawnAbove(data, lean, new(x, number_height), number_time, number_rise, () => damage_views.Remove(view));
        if (view.is_word) view.weight = word_share * GetTeammates().Min(static member => member.GetMaxHP());
        // An enemy boss has room for numbers on its body.
        if (!IsEnemyBoss()) view.BeginAbove(hp_bar_go!.Get<HPBar>()!.Top - number_height);
        KeepInside(view);
        if (!MakeRoom(view) || party?.MakeRoom(view) == false) return;
        view.BeginHigher(FindFreeLine(view));
        PushUp(view, data.is_critical ? 8 : 7);
        damage_views.Add(view);
        KeepApart();
        party?.HushSmallNumbers();
    }

    /// <summary>Numbers of monsters at the edge of the screen stand whole beside it. Monsters beyond it keep theirs out there.</summary>
    private void KeepInside(DamageView view)
    {
        float half = FloatingTexts.Container.Get<Rectangle>()!.Width / 2, feet = FloatingTexts.PlaceOf(stand).X;
        float room = half - view.text.PreferredSize.X * view.Owner.ScaleX / 2 - beside_edge;
        if (feet - WidthLeft >= half || feet + WidthRight <= -half || room < 0) return;
        float icons = view.IconReach;
        if (room < MathF.Abs(icons)) return;
        var place = view.Get<Rectangle>()!;
        place.X = Math.Clamp(place.X, -room - MathF.Min(0, icons), room - MathF.Max(0, icons));
    }

    /// <summary>In a crowd the least number gives way, be it the newest itself.</summary>
    private bool MakeRoom(DamageView newest)
    {
        damage_views.RemoveAll(static view => !view.Exists());
        // A blow that hits a whole party would fill the sky: what happens in front is what counts.
        if (damage_views.Count < (party?.GetIndex(this) > 0 ? most_behind : most_numbers)) return true;
        var least = newest;
        foreach (var view in damage_views)
            if (view.weight < least.weight || view.weight == least.weight && least == newest) least = view;
        least.GiveWay();
        damage_views.Remove(least);
        return least != newest;
    }

    public void TickDamageHistory()
    {
        if (damage_history.Count > longest_history) damage_history.RemoveRange(0, damage_history.Count - longest_history);
        if (heal_history.Count > longest_history) heal_history.RemoveRange(0, heal_history.Count - longest_history);
    }

    public float GetDPS() => GetHistoryPS(damage_history);

    public float GetHPS() => GetHistoryPS(heal_history);

    /// <summary>A long pause begins a new stretch, so that walking between fights doesn't count.</summary>
    public float GetHistoryPS(List<DamageHistoryEntry> history)
    {
        if (history.Count < 3) return 0;
        double period = instance.GetSecondsPerAttack();
        batch_dps.Clear();
        for (int first = 0, i = 1; i <= history.Count; i++)
        {
            if (i < history.Count && history[i].time <= history[i - 1].time + period + 2) continue;
            double sum = 0;
            for (int j = first; j < i; j++) sum += history[j].damage.GetTotal();
            double span = history[i - 1].time - history[first].time;
            if (span < period || i - first < 2) span = period;
            if (span > 0) batch_dps.Add(sum / span);
            first = i;
        }
        return batch_dps.Count == 0 ? 0 : (float)Math.Min(batch_dps.Average(), float.MaxValue);
    }
}
