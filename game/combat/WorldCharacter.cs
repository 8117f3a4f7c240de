using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A monster's body in the world.</summary>
public sealed partial class WorldCharacter : Component
{
    /// <summary>Seconds of one idle bounce.</summary>
    public static readonly float idle_duration = 1.15f;
    public static readonly CryptoRandom random = new();

    public Action? on_die;
    /// <summary>Who was killed, and the party it belonged to.</summary>
    public Action<WorldCharacter, WorldParty?>? on_kill;
    public Action<StatusEffect>? on_add_effect;
    public Action<StatusEffect>? on_remove_effect;

    public Template hp_bar_fab;
    public Template resurrection_fx_fab;
    public Template damage_text_fab;
    public AudioClip damage_clip;
    public AudioClip damage_clip_1;
    /// <summary>Its parent carries the facing and the size.</summary>
    public SpriteRenderer character_renderer;
    public RarityFx rarity_fx;

    public CharacterInstance instance;
    public CharacterAllegiance allegiance;
    /// <summary>The bit of the opposing side.</summary>
    public int enemy_mask;
    public StateMachineModel state_machine = new();
    public WorldParty? party;
    public World world;
    public Locomotion locomotion;
    /// <summary>Left -1, right 1, or 0.</summary>
    public int desired_direction;
    /// <summary>The last direction that was not 0.</summary>
    public int actual_direction;
    public readonly Dictionary<string, Cell> float_cells = [];
    public readonly List<TraitImpl> trait_impls = [];
    public bool is_invulnerable;
    public bool has_died;
    public ResurrectionTracker? res_tracker;
    public SpawnBoxSyncer? spawn_box_syncer;
    public AudioPlayer? audio_player;
    public SceneObject? hp_bar_go;

    public void Init(World world, CharacterInstance instance)
    {
        this.world = world;
        this.instance = instance;
        locomotion = new(this, world);
    }

    /// <summary>The world calls it every frame, in its own order.</summary>
    public void Step(float dt) { }

    public bool IsAlive() => !has_died;
    public bool IsInvulnerable() => is_invulnerable;
    public bool IsBoss() => instance.def.is_boss;
    public bool IsEnemyBoss() => IsBoss() && allegiance == CharacterAllegiance.MONSTER;

    public void SetParty(WorldParty? party) => this.party = party;
    public void SetAllegiance(CharacterAllegiance allegiance) => this.allegiance = allegiance;
    public void SetInvulnerable(bool value) => is_invulnerable = value;

    public void SetDesiredDirection(int direction)
    {
        desired_direction = direction;
        if (direction != 0) actual_direction = direction;
    }

    /// <summary>The bodies of its party, itself included, the front first.</summary>
    public IReadOnlyList<WorldCharacter> GetTeammates() => party?.GetViewMembers() ?? [this];

    public List<WorldCharacter> GetCharactersInRadius(float radius) => world.GetCharactersInRadius(this, radius);

    public List<WorldCharacter> GetCharactersInDirection(int direction, float distance) =>
        world.GetCharactersInDirection(this, direction, distance);
}
