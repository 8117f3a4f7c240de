using Engine;

namespace Vostle;

/// <summary>Raises a monster's level, for gold or other monsters. Held, it goes on as long as there is gold.</summary>
public sealed class CharacterLevelButton : Component, IDown, IUp, IExit, IDrag, IFrame
{
    /// <summary>Seconds until a held button buys the next level. The longest one shrinks by the given factor down to the shortest one.</summary>
    private const float first_wait = 0.45f, longest_wait = 0.16f, shortest_wait = 0.05f, faster = 0.94f;

    /// <summary>The same for a level that costs more than this share of the player's gold, so that one can let go in time.</summary>
    private const float careful_wait = 0.5f, dear_share = 0.1f;

    private CharacterInstance? character;
    private Action? on_level;
    private Action? on_back;
    /// <summary>The mouse or finger that holds the button.</summary>
    private int? holder;
    private bool has_repeated;
    private float next_repeat, wait;

    public WorkArea work_area;
    public CharacterLevelPriceView price_view;
    public AudioClip level_up_clip;
    /// <summary>Whether the button is off because a lesson waits for the press of another one.</summary>
    public bool is_asleep;

    protected override void Created() => Get<QVButton>()!.OnClick += OnClick;

    protected override void TurnedOff() => holder = null;

    public void Init(CharacterInstance character, Action? on_level, Action? on_back)
    {
        (this.character, this.on_level, this.on_back) = (character, on_level, on_back);
        (holder, is_asleep) = (null, false);
        Get<QVButton>()!.Meaning = $"level {character.id}";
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

    public void Down(in PointerEvent e)
    {
        if (e.Button != PointerButton.Primary || holder != null) return;
        (holder, has_repeated, next_repeat, wait) = (e.Id, false, first_wait, longest_wait);
    }

    public void Up(in PointerEvent e)
    {
        if (e.Button == PointerButton.Primary) Exit(e);
    }

    public void Exit(in PointerEvent e)
    {
        if (e.Id == holder) holder = null;
    }

    /// <summary>A finger that trembles on it must not begin to drag what it stands on.</summary>
    public void Drag(in PointerEvent e) { }

    public void Frame(float dt)
    {
        if (holder == null) has_repeated = false;
        if (holder == null || character == null) return;
        next_repeat -= Clock.RealDt;
        if (next_repeat > 0 || !Get<QVButton>()!.IsInteractable || character.GetLevelUpPrice().gold <= 0) return;
        has_repeated = true;
        LevelUp(null);
        bool is_dear = character.GetLevelUpPrice().gold > VostleUtil.GetProfile().data.gold * dear_share;
        next_repeat = wait = is_dear ? careful_wait : MathF.Max(shortest_wait, MathF.Min(wait, longest_wait) * faster);
    }

    private void OnClick()
    {
        // A held button has bought levels already, and letting go of it must not buy another one.
        if (has_repeated || character == null) return;
        var price = character.GetLevelUpPrice();
        if (price.gold > 0) LevelUp(null);
        else if (Get<QVButton>()!.Interactable) ChooseMonsters(price);
        else LockTracker.Tell(Inventory.GetCost(price.quantity, price.rarity), this);
    }

    private void LevelUp(List<CharacterInstance>? to_consume)
    {
        long level = character!.level;
        long[]? great_from = to_consume == null ? null : LevelFeast.GetNumbers(character);
        VostleUtil.GetProfile().LevelUpCharacter(character.id, to_consume);
        if (character.level > level)
        {
            LevelFeast.Announce(character, great_from);
            EngineUtil.GetAudioPlayer()?.Play(level_up_clip, 0.5f);
        }
        on_level.Raise();
    }

    /// <summary>Every tenth level costs other monsters, which the player chooses.</summary>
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
            (item, chosen) => chosen.Count < price.quantity || chosen.Contains(item), chosen => chosen.Count == price.quantity);
    }
}
