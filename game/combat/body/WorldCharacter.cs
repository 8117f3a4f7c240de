using Engine;

namespace Vostle;

/// <summary>A monster's body in the world.</summary>
public sealed partial class WorldCharacter : Component
{
    /// <summary>Seconds of one idle bounce.</summary>
    public static readonly float idle_duration = 1.15f;
    public static readonly CryptoRandom random = new();

    public const float boss_size = 1.5f;
    /// <summary>The part of the way to its lane that a body goes in a frame.</summary>
    private const float lane_pull = 0.2f;

    public Action? on_die;
    /// <summary>Who was killed, and the party it belonged to.</summary>
    public Action<WorldCharacter, WorldParty?>? on_kill;
    public Action<StatusEffect>? on_add_effect;
    public Action<StatusEffect>? on_remove_effect;

    public Template hp_bar_fab;
    public Template resurrection_fx_fab;
    public Template damage_text_fab;
    public Template spark_fab;
    public Template bolt_fab;
    public AudioClip damage_clip;
    public AudioClip damage_clip_1;
    /// <summary>The sound when one of the player's own falls.</summary>
    public AudioClip? faint_clip;
    /// <summary>The body's picture, whose parent carries the facing and the size.</summary>
    public SpriteRenderer character_renderer;
    public RarityFx rarity_fx;

    public CharacterInstance instance;
    public CharacterAllegiance allegiance;
    /// <summary>The bit of the opposing side.</summary>
    public int enemy_mask;
    public StateMachineModel state_machine = new();
    public AttackTimer attack_timer;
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
    public PlayScene? play_scene;
    public ResurrectionTracker? res_tracker;
    public SpawnBoxSyncer? spawn_box_syncer;
    public GoldEventRunner? gold_events;
    public AudioPlayer? audio_player;
    public SceneObject? hp_bar_go;

    /// <summary>What rewarded videos have brought the player's monsters.</summary>
    public AdBoostSystem? AdBoosts => allegiance == CharacterAllegiance.PLAYER ? play_scene?.ad_boost_system : null;

    protected override void Created() => audio_player = EngineUtil.GetAudioPlayer();

    /// <summary>Behaviours follow the learned traits; the kind's own ability comes last.</summary>
    public void Init(World world, CharacterInstance instance)
    {
        this.world = world;
        this.instance = instance;
        foreach (var trait in instance.traits) Instance_On_Learn_Trait(trait);
        if (instance.ability is { } ability) Instance_On_Learn_Trait(ability);
        instance.on_learn_trait += Instance_On_Learn_Trait;
        instance.on_unlearn_trait += Instance_On_Unlearn_Trait;
        instance.on_fuse += Instance_On_Fuse;
        locomotion = new(this, world);
        Instance_On_Fuse();
        CreateHPBar();
        rarity_fx.Init(this);
        state_machine.SetState(new SpawnState(this, state_machine, resurrection_fx_fab));
        float_cells["crit_chance"] = new(CharacterInstance.base_crit_chance);
    }

    protected override void Destroyed()
    {
        party?.RemoveMember(this);
        Destroy(hp_bar_go);
        if (instance == null) return;
        instance.on_learn_trait -= Instance_On_Learn_Trait;
        instance.on_unlearn_trait -= Instance_On_Unlearn_Trait;
        instance.on_fuse -= Instance_On_Fuse;
    }

    private void Instance_On_Learn_Trait(TraitInstance trait)
    {
        if (world.trait_factory.CreateTrait(trait, instance, world) is { } impl) trait_impls.Add(impl);
    }

    private void Instance_On_Unlearn_Trait(TraitInstance trait)
    {
        foreach (var impl in trait_impls.FindAll(impl => impl.instance == trait))
        {
            trait_impls.Remove(impl);
            impl.OnUnlearn();
        }
    }

    /// <summary>The world calls it every frame, in its own order.</summary>
    public void Step(float dt)
    {
        if (!has_died)
        {
            state_machine.Step(dt);
            // Who has just died of its own swing tumbles already.
            if (!has_died)
            {
                FaceAndSort();
                int place = party?.GetIndex(this) ?? 0;
                Stand(place, dt);
                ShadeByPlace(place);
            }
            SyncIdle();
            for (int i = 0; i < trait_impls.Count; i++) trait_impls[i].Step(dt);
            StepEffects(dt);
            SettleOnLane();
        }
        StepLook(dt);
        StepNumbers(dt);
    }

    private void FaceAndSort()
    {
        var holder = character_renderer.Owner.Parent!;
        float size = IsEnemyBoss() ? boss_size : 1;
        holder.Scale = new(actual_direction == 1 ? size : -size, size);
        if (IsEnemyBoss()) holder.Position = new(plain!.Width / 100f * 0.5f, 0);
        // Lower on the screen is nearer.
        if (!IsMoving()) character_renderer.Order = (int)((0.5f - Owner.Y) / 0.33f * 10);
    }

    private void SettleOnLane()
    {
        if (IsMoving() || party == null || res_tracker == null || party.HasPending()) return;
        if (party.GetCarIdx(party.GetIndex(this)) is { } car) Owner.Y += (car.Owner.Y - Owner.Y) * lane_pull;
    }

    public bool IsAlive() => !has_died;
    public bool IsInvulnerable() => is_invulnerable;
    public bool IsBoss() => instance.def.is_boss;
    public bool IsEnemyBoss() => IsBoss() && allegiance == CharacterAllegiance.MONSTER;
    public bool IsEnemyOf(WorldCharacter other) => ((int)allegiance & other.enemy_mask) != 0;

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

    private TeamTraits AskTeam() => new(GetTeammates());

    public List<WorldCharacter> GetCharactersInRadius(float radius) => world.GetCharactersInRadius(this, radius);

    public List<WorldCharacter> GetCharactersInDirection(int direction, float distance) =>
        world.GetCharactersInDirection(this, direction, distance);
}
