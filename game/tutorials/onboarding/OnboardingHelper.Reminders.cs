using Engine;

namespace Vostle;

/// <summary>Until the first outpost a hand shows now and then what would help: a tap on the world, or a level.</summary>
public sealed partial class OnboardingHelper
{
    /// <summary>Seconds.</summary>
    private const double min_time_between_tap_speed_reminders = 30, min_time_between_different_reminders = 10;
    /// <summary>Speed bonus of somebody who has understood how to tap.</summary>
    private const float fast = 0.4f;
    /// <summary>Seconds.</summary>
    private const float between_speed_checks = 0.9f, before_level_checks = 2, between_level_checks = 1;
    private const int highest_reminded_level = 8;

    private TutorialPointer? speed_pointer, level_pointer;

    public PointerMaster pointer_master;
    public TutorialRunner tutorial_runner;
    public PlayScene play_scene;

    public bool is_reminding_to_speed_tap;
    public bool is_reminding_to_level;
    public double last_speed_tap_reminder_time = -1;
    public double last_level_reminder_time = -1;

    private static double Now => QVTime.instance.NowSecs;

    /// <summary>True while a lesson speaks, or a dialog or a new monster's card covers what a hand would point at. Asked last: the search takes longest.</summary>
    private bool IsBusy => tutorial_runner.IsAnyActive() || Pauser.instance.IsPaused() || Objects.Find<Dialog>() != null;

    private IEnumerator<Wait> RemindToTap()
    {
        while (true)
        {
            bool is_past = profile.HasReachedFirstOutpost();
            if (play_scene.GetPlayerParty() is { } party) CheckSpeed(party, is_past);
            if (is_past) yield break;
            yield return Wait.RealSeconds(between_speed_checks);
        }
    }

    private void CheckSpeed(WorldParty party, bool is_past)
    {
        bool is_home = world.GetCurrentChunk()?.idx.IsHome() != false;
        if (is_reminding_to_speed_tap)
        {
            if (is_past || is_home || party.speed_bonus > fast || party.GetIsDead() || IsBusy) DespawnSpeedTapReminder();
        }
        else if (!is_home && !is_past && !is_reminding_to_level && party.speed_bonus <= 0
            && last_speed_tap_reminder_time + min_time_between_tap_speed_reminders < Now
            && last_level_reminder_time + min_time_between_different_reminders < Now
            && !IsBusy) SpawnSpeedTapReminder();
    }

    public void SpawnSpeedTapReminder()
    {
        speed_pointer = pointer_master.TapAtWorld(play_scene.world_generator.transition_overlay);
        is_reminding_to_speed_tap = true;
    }

    public void DespawnSpeedTapReminder()
    {
        pointer_master.StopPointing(speed_pointer);
        (speed_pointer, is_reminding_to_speed_tap, last_speed_tap_reminder_time) = (null, false, Now);
    }

    private IEnumerator<Wait> RemindToLevel()
    {
        yield return Wait.Seconds(before_level_checks);
        CharacterInstance? monster = null;
        int place = -1;
        while (true)
        {
            bool is_past = profile.HasReachedFirstOutpost();
            if (is_reminding_to_level)
            {
                if (is_past || !CanStillLevel(Page?.GetColumn(monster), monster, place) || IsBusy) DespawnLevelReminder();
            }
            else if (Now > last_speed_tap_reminder_time + min_time_between_different_reminders)
            {
                var column = FindWhoCanLevel();
                (monster, place) = (column?.character, column?.Owner.SiblingIndex ?? -1);
                if (!is_past && !is_reminding_to_speed_tap && CanStillLevel(column, monster, place) && !IsBusy) SpawnLevelReminder(column!.level_up_button);
            }
            if (is_past) yield break;
            yield return Wait.RealSeconds(between_level_checks);
        }
    }

    private PartyMembersList? Page => play_scene.work_area.Get<FabSceneManager>()!.current_scene.OrNone()?.Get<PartyMembersList>();

    /// <summary>The first column from the front whose monster can be levelled.</summary>
    private PartyMembersListItem? FindWhoCanLevel() =>
        Page?.list_container.GetAllInChildren<PartyMembersListItem>()
            .OrderByDescending(static column => column.Owner.SiblingIndex)
            .FirstOrDefault(static column =>
                column is { is_dragging: false, character: { hp: > 0, level: <= highest_reminded_level } } && IsInteractable(column));

    private static bool IsInteractable(PartyMembersListItem column) => column.level_up_button.Get<QVButton>()!.Interactable;

    public static bool CanStillLevel(PartyMembersListItem? column, CharacterInstance? monster, int index) =>
        column.Exists() && column.IsLive && column.character == monster
        && monster?.level <= highest_reminded_level && column.Owner.SiblingIndex == index && IsInteractable(column);

    public void SpawnLevelReminder(CharacterLevelButton button)
    {
        level_pointer = pointer_master.TapAtLevel(button);
        is_reminding_to_level = true;
    }

    public void DespawnLevelReminder()
    {
        pointer_master.StopPointing(level_pointer);
        (level_pointer, is_reminding_to_level, last_level_reminder_time) = (null, false, Now);
    }
}
