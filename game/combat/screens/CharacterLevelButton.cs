using Engine;

namespace Vostle;

/// <summary>Raises a monster's level, for gold or other monsters. Held, it goes on as long as there is gold.</summary>
public sealed class CharacterLevelButton : Component, IDown, IUp, IExit, IDrag, IFrame
{
    private const float first_wait = 0.45f, longest_wait = 0.16f, shortest_wait = 0.05f, faster = 0.94f, careful_wait = 0.5f, dear = 0.1f;
    private const float time_to_notice = 1.5f, quick = 0.6f;

    private static AudioPlayer? audio_player;
    /// <summary>Until then somebody taps level after level. On any of these buttons: many are tapped in turns.</summary>
    private static double busy_until = double.MinValue;
    /// <summary>Counts such series. A button that took no part in the present one is meant when it is tapped.</summary>
    private static int series;

    private CharacterInstance? character;
    private WorkArea work_area;
    private Action? on_level;
    private Action? on_back;
    private int own_series;
    private bool is_held, has_repeated;
    private float next_repeat, wait;

    public CharacterLevelPriceView price_view;
    public AudioClip level_up_clip;
    /// <summary>A lesson waits for another one.</summary>
    public bool is_asleep;

    static CharacterLevelButton() => Host.OnReset(static () => (audio_player, busy_until) = (null, double.MinValue));

    protected override void Created() => Get<QVButton>()!.OnClick += OnClick;

    public void Init(CharacterInstance character, WorkArea work_area, Action? on_level, Action? on_back)
    {
        (this.character, this.work_area, this.on_level, this.on_back) = (character, work_area, on_level, on_back);
        is_held = is_asleep = false;
        price_view.Init(character);
        Sync();
    }

    public void Sync()
    {
        if (character == null) return;
        price_view.Sync();
        var button = Get<QVButton>()!;
        button.Interactable = !is_asleep && CharacterDataHelpers.CanLevel(VostleUtil.GetProfile(), character, price_view.Price);
        button.is_half_interactible = !is_asleep && price_view.Price.gold <= 0;
    }

    public void Down(in PointerEvent e) => (is_held, has_repeated, next_repeat, wait) = (true, false, first_wait, longest_wait);

    public void Up(in PointerEvent e) => is_held = false;

    public void Exit(in PointerEvent e) => is_held = false;

    /// <summary>A finger that trembles on it must not begin to drag what it stands on.</summary>
    public void Drag(in PointerEvent e) { }

    public void Frame(float dt)
    {
        if (!is_held) has_repeated = false;
        if (!is_held || character == null) return;
        next_repeat -= Clock.RealDt;
        if (next_repeat > 0 || !Get<QVButton>()!.IsInteractable || character.GetLevelUpPrice().gold <= 0) return;
        has_repeated = true;
        LevelUp(null);
        // What costs a good part of the purse comes slowly enough to let go in time.
        bool is_dear = character.GetLevelUpPrice().gold > VostleUtil.GetProfile().data.gold * dear;
        next_repeat = wait = is_dear ? careful_wait : MathF.Max(shortest_wait, MathF.Min(wait, longest_wait) * faster);
    }

    private void OnClick()
    {
        // The release after a series is no further press.
        if (has_repeated || character == null) return;
        var price = character.GetLevelUpPrice();
        if (price.gold > 0) LevelUp(null);
        // And doesn't mean the list that the next one would open.
        else if (Clock.RealNow < busy_until && own_series == series)
        {
            busy_until = Math.Max(busy_until, Clock.RealNow + quick);
            price_view.Nod();
        }
        else if (Get<QVButton>()!.Interactable) ChooseMonsters(price);
        else LockTracker.Tell(Inventory.GetCost(price.quantity, price.rarity) + SpawnBoxSyncer.TellWhere(price.rarity), this);
    }

    private void LevelUp(List<CharacterInstance>? to_consume)
    {
        long level = character!.level;
        long[]? great_from = to_consume == null ? null : LevelFeast.GetNumbers(character);
        VostleUtil.GetProfile().LevelUpCharacter(character.id, to_consume);
        if (character.level > level)
        {
            if (to_consume == null) NoteSeries();
            LevelFeast.Announce(character, great_from);
            audio_player = audio_player.OrNone() ?? EngineUtil.GetAudioPlayer();
            audio_player?.Play(level_up_clip, 0.5f, ChannelNames.sfx);
        }
        on_level.Raise();
    }

    private void NoteSeries()
    {
        if (Clock.RealNow >= busy_until) series++;
        // Nobody who pays gold level by level expects that the next one costs monsters.
        (busy_until, own_series) = (Clock.RealNow + time_to_notice, series);
    }

    /// <summary>A higher level costs other monsters.</summary>
    private void ChooseMonsters(LevelPrice price)
    {
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.MIN_RARITY, (int)price.rarity),
            new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
        ];
        if (price.min_level > 0) filters.Add(new(InventoryFilterID.MIN_LEVEL, (int)price.min_level));
        work_area.GoToInventoryScene(
            filters, "character_level", [character!.id], price.quantity, LevelUp, on_back,
            (item, chosen) => chosen.Count < price.quantity || chosen.Contains(item), chosen => chosen.Count == price.quantity,
            Inventory.GetLoss(character));
    }
}
