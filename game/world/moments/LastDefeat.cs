using Engine;

namespace Vostle;

/// <summary>Where the team was beaten, and by whom. It stays until somebody has had the time to read it, or the team is on its way again.</summary>
public sealed class LastDefeat : Component, IFrame
{
    private const float time_to_read = 8, fade_time = 0.5f;

    private float time_left;
    private CharacterPersonality? last_boss;

    public Label text;
    public Group group;

    public void Note(World world)
    {
        string by = NameHardestHitter(world);
        if (by == "" || world.GetCurrentChunk() is not { } map) return;
        text.Text = $"{(map.idx.world_id == WorldID.TOWER ? "Tower" : "Map")} {map.idx}: {by}";
        (group.Alpha, time_left) = (1, time_to_read);
    }

    /// <summary>Of those who still stand, so that one knows whom to be afraid of.</summary>
    private string NameHardestHitter(World world)
    {
        var foes = world.characters.FindAll(static foe => foe.allegiance == CharacterAllegiance.MONSTER);
        if (foes.MaxBy(GetDealt) is not { } worst || GetDealt(worst) <= 0) return "";
        string name = CharacterDataHelpers.GetLocalizedString(worst.instance.def.personality);
        // Not one's own.
        if (VostleUtil.GetPlayScene()?.GetPlayerParty()?.instance.members.Exists(own => world.GetCharacterInstance(own)?.def_id == worst.instance.def_id) == true) name = "Wild " + name;
        if (worst.IsEnemyBoss()) return $"{name} won" + TellOfBoss(worst);
        return foes.Count == 1 ? $"{name} was too strong" : $"{name} hit hardest ({(int)Math.Round(100 * GetDealt(worst) / foes.Sum(GetDealt))}%)";
    }

    /// <summary>At first how it may be done, since many try potions one after the other; then how near it was.</summary>
    private string TellOfBoss(WorldCharacter boss)
    {
        bool has_won_before = last_boss == boss.instance.def.personality;
        last_boss = boss.instance.def.personality;
        return has_won_before ? $" with {Math.Max(1, 100 * boss.GetHP() / boss.GetMaxHP())}% HP left" : ". Potions add up!";
    }

    private static bool IsTeamUnderWay() =>
        VostleUtil.GetPlayScene() is { is_respawning: false } scene && scene.GetPlayerParty()?.GetLeader() != null && scene.world.GetCurrentChunk()?.idx.IsHome() == false;

    private static double GetDealt(WorldCharacter foe) => foe.damage_history.Sum(static entry => (double)entry.damage.GetTotal());

    public void Frame(float dt)
    {
        if (group.Alpha <= 0 && time_left <= 0) return;
        bool is_covered = VostleUtil.GetPlayScene()?.notifications.IsShowing == true;
        // Nobody reads before a hand or the mouse has moved.
        if (!is_covered && Input.TimeIdle < time_to_read + 1) time_left -= EngineUtil.SeenDt;
        if (IsTeamUnderWay()) time_left = 0;
        group.Alpha = Math.Clamp(group.Alpha + (time_left > 0 && !is_covered ? Clock.RealDt : -Clock.RealDt) / fade_time, 0, 1);
    }
}
