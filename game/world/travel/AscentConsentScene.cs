using Engine;

namespace Vostle;

/// <summary>Asks whether the party shall climb to the next dimension. Until it is answered, nothing else can be touched.</summary>
public sealed class AscentConsentScene : Component, IFrame
{
    /// <summary>From this level of the barracks on, a special monster awaits the player in the next dimension.</summary>
    private const int barracks_level_for_guest = 7;

    /// <summary>What the next dimension brings, and its special monster.</summary>
    private static readonly (string benefits, CharacterPersonality? guest)[] dimensions =
    [
        ("> 30 new monster spawns including Pegasus, Angel, and Mermaid.\n> Unlock the Vault for long term monster storage.\n"
            + "> Unlock monster fusion via the Secret Lab.\n> 3 more inventory slots.", CharacterPersonality.GIANT_GORILLA),
        ("> 10 new monster spawns including Phoenix, Two Head, and Bone Sigil.\n> 3 more inventory slots.", CharacterPersonality.PHOENIX),
        ("> 8 new monster spawns including Tiger, Samurai King, and Holy Maiden.\n> 4 more inventory slots.", CharacterPersonality.T_REX),
        ("> Respect and admiration from other players.\n> 1 more inventory slot.", null),
    ];

    public PlayScene play_scene;
    public TopBlocker top_blocker;
    public BottomBlocker bottom_blocker;

    public Label benefits_heading;
    public Label benefits_list;
    public QVButton yes_button;
    public QVButton no_button;
    public World world;
    public WorkArea work_area;

    /// <summary>The dimension whose last map was beaten.</summary>
    private int Depth => world.GetCurrentChunk()!.idx.depth_idx;

    protected override void Started()
    {
        Block();
        yes_button.OnClick += YesButtonHandler;
        no_button.OnClick += NoButtonHandler;
        yes_button.Interactable = no_button.Interactable = false;
        benefits_heading.Text = $"BENEFITS<size=8> of dimension {Depth + 2}</size>";
        benefits_list.Text = "> Higher difficulty and gold drops starting from the first zone.\n" + dimensions[Math.Min(Depth, dimensions.Length - 1)].benefits;
    }

    public void Frame(float dt)
    {
        // An answer before the party has left the map would lose it.
        bool is_answerable = yes_button.Interactable = no_button.Interactable = !play_scene.is_spawning && !play_scene.is_respawning;
        // A lesson that ends meanwhile unblocks the whole interface.
        if (is_answerable && !top_blocker.part_1.Active) Block();
    }

    public void YesButtonHandler()
    {
        int depth = Depth;
        var profile = VostleUtil.GetProfile();
        profile.data.furthest_map_reached_idx = new(depth + 1, 0, WorldID.REGULAR);
        play_scene.Ascend(depth + 2);
        if (profile.GetBuildingLevel(BuildingID.BARRACKS) >= barracks_level_for_guest)
        {
            if (dimensions[Math.Min(depth, dimensions.Length - 1)].guest is { } guest) profile.data.forced_spawns.Add(new() { character_id = guest });
            profile.SaveLocal();
        }
        VostleAnalytics.Prestige(depth + 1, GetTimeSinceJoin(profile));
        Leave();
    }

    public void NoButtonHandler()
    {
        play_scene.DespawnAndRespawnAtHome();
        VostleAnalytics.PrestigeNot(Depth + 1, GetTimeSinceJoin(VostleUtil.GetProfile()));
        Leave();
    }

    private void Leave()
    {
        Unblock();
        work_area.GoToPartyScene();
    }

    private void Block()
    {
        top_blocker.SetBlocking(true);
        bottom_blocker.SetBlocking(true);
        bottom_blocker.BlockWorkArea(false);
    }

    public void Unblock()
    {
        top_blocker.SetBlocking(false);
        bottom_blocker.SetBlocking(false);
    }

    private static double GetTimeSinceJoin(VostleProfileModel profile) => QVTime.instance.NowSecs - profile.data.join_date;
}
