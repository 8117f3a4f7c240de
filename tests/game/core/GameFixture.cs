using Engine;
using Vostle;

namespace Tests;

/// <summary>The game from its very start, of somebody who has just learned how it is played.</summary>
public abstract class GameFixture : HostFixture
{
    /// <summary>On it and on the next days nothing special goes on, of which the game would tell.</summary>
    internal static readonly DateTime quiet_day = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);

    protected GameFixture((int, int)? size = null, bool is_new = false) : base(size, quiet_day)
    {
        if (is_new) Game.Open();
        else ReadyPlayer.Open();
    }

    protected static PlayScene Scene => VostleUtil.GetPlayScene()!;

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected static bool HasParty => VostleUtil.GetPlayScene() is { IsPartyFree: true } scene && scene.GetPlayerParty()?.GetLeader() != null;

    /// <summary>Whether the party stands before its enemies.</summary>
    protected static bool IsFighting => Scene.player_party?.GetLeader()?.state_machine.current_state is AttackState;

    /// <summary>Under it nothing can be pressed.</summary>
    protected static bool HasLoadingPicture => Objects.FindName("preloader_root") != null;

    protected void Play(float seconds = 0)
    {
        Assert.True(host.RunUntil(() => HasParty, 10));
        host.Run(seconds);
    }

    /// <summary>As somebody whose captures don't join the team by themselves.</summary>
    protected void PlayAtHome(bool captures_join = false)
    {
        host.Frame();
        Profile.data.furthest_map_reached_idx = new(0, 3, WorldID.REGULAR);
        Play();
        if (captures_join) return;
        Objects.Destroy(Objects.Find<OnboardingHelper>());
        host.Frame();
    }

    /// <summary>The program has ended, and starts again later with what lies on its disk.</summary>
    protected void StartAgain(double hours)
    {
        var (disk, date, pointer) = (Storage.Files, Clock.Utc.AddHours(hours), host.Pointer);
        host.Dispose();
        host = Host.Headless(date: date);
        host.Pointer = pointer;
        Storage.Files = disk;
        ReadyPlayer.Open();
    }

    protected void Uncover() => Assert.True(host.RunUntil(static () => !HasLoadingPicture, 5));

    protected static CharacterInstance Catch(CharacterPersonality kind = CharacterPersonality.TOAD, long level = 1, params TraitID[] traits)
    {
        var monster = Profile.CreateCharacter(CharacterDefStore.Get(kind), is_clean: true, level, null);
        monster.traits.AddRange(traits.Select(static trait => new TraitInstance(TraitDefStore.Get(trait), 1)));
        // Lists are sorted by the time of capture, also when a test catches several in one moment.
        monster.capture_time = 1e12 + Profile.data.character_inventory.Count;
        Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.DROP, ignore_limit: true);
        return monster;
    }

    /// <summary>With one monster in it.</summary>
    protected static void OpenSecondParty()
    {
        Build(BuildingID.BARRACKS, 6);
        Profile.GetParty(1).AddMember(Catch(CharacterPersonality.EAGLE).id, -1);
    }

    protected static void Fall()
    {
        using var members = Snapshot.Of(Scene.player_party!.GetViewMembers());
        foreach (var member in members) member.PrettyDie(null);
    }
}
