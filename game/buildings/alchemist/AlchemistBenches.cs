using Engine;

namespace Vostle;

/// <summary>The alchemist's sheet on one of its pages.</summary>
public abstract class AlchemistScene : MachineBench
{
    protected static AlchemistView View => Objects.Find<AlchemistView>()!;

    protected void Open(int level, Action then) => Open(BuildingID.ALCHEMIST, level, () =>
    {
        View.backend.Open(false);
        then();
    });

    /// <summary>Presses a place of a machine, then an item in the bag.</summary>
    protected static void Put(QVButton slot, int item)
    {
        slot.Press();
        // The row before it goes with the frame.
        Objects.Find<QuickSlots>()!.item_list.container.Children.TakeLast(Profile.data.item_inventory.Count).ElementAt(item).Get<QVButton>()!.Press();
    }

    protected static void UseTransformer(ItemType item)
    {
        Give(item);
        View.ShowTransformer();
        Put(View.transformer_view.in_slot_button, 0);
        Util.random = new SeededRandom(1);
        View.transformer_view.start_button.Press();
    }

    protected static void UseCondenser(ItemType first, ItemType second)
    {
        Give(first, second);
        View.ShowCondenser();
        Put(View.condenser_view.slot_0_button, 0);
        Put(View.condenser_view.slot_1_button, 1);
    }

    protected static List<CharacterInstance> Catch(CharacterRarity rarity, int num)
    {
        var kinds = CharacterDefStore.GetOfRarity(rarity).Values.Where(static kind => kind.tribe != CharacterTribe.NONE).ToList();
        for (int i = 0; i < num; i++)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(kinds[i % kinds.Count], true, 1, null), CharacterSourcesAndSinks.NONE, true);
        return [.. Profile.data.character_inventory.TakeLast(num)];
    }
}

/// <summary>The rarifier is still locked.</summary>
public sealed class AlchemistBench : AlchemistScene
{
    public override void Open()
    {
        Open(4, static () => { });
        Step("ask why", static () => View.rarifier_button.button.Press());
        Check("it says so", static () => Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text == "Alchemist\nLVL 5");
    }
}

public sealed class TransformerEmptyBench : AlchemistScene
{
    public override void Open() => Open(6, static () => View.ShowTransformer());
}

/// <summary>The odds before the deed.</summary>
public sealed class TransformerBench : AlchemistScene
{
    public override void Open() => Open(6, static () =>
    {
        Give(ItemType.LARGE_HP_POTION, ItemType.GREATER_FIRE_SCROLL);
        View.ShowTransformer();
        Put(View.transformer_view.in_slot_button, 0);
    });
}

public sealed class TransformerRestBench : AlchemistScene
{
    public override void Open() => Open(6, static () => UseTransformer(ItemType.LARGE_HP_POTION));
}

/// <summary>Nothing came out, and the item has a long name.</summary>
public sealed class TransformerLossBench : AlchemistScene
{
    public override void Open() => Open(6, static () =>
    {
        var state = Profile.data.alchemist_state;
        (state.transformer_input, state.transformer_cooldown_end) = (new(ItemType.LARGE_DEF_AND_SPEED), QVTime.instance.NowSecs + 700);
        View.ShowTransformer();
    });
}

public sealed class TransformerOfflineBench : AlchemistScene
{
    public override void Open() => Open(6, static () =>
    {
        UseTransformer(ItemType.LARGE_HP_POTION);
        NoNetwork.Begin();
    });
}

/// <summary>Two that make a potion with the longest name.</summary>
public sealed class CondenserBench : AlchemistScene
{
    public override void Open() => Open(6, static () => UseCondenser(ItemType.LARGE_DEF_POTION, ItemType.LARGE_ATK_SPEED_POTION));
}

/// <summary>Two that don't mix.</summary>
public sealed class CondenserRefusalBench : AlchemistScene
{
    public override void Open() => Open(6, static () => UseCondenser(ItemType.LARGE_HP_POTION, ItemType.SMALL_HP_POTION));
}

/// <summary>Before gems are spent, it asks.</summary>
public sealed class CondenserRestBench : AlchemistScene
{
    public override void Open() => Open(6, static () =>
    {
        UseCondenser(ItemType.LARGE_DEF_POTION, ItemType.LARGE_ATK_SPEED_POTION);
        View.condenser_view.start_button.Press();
        View.condenser_view.skip_button!.confirm_duration = 60;
        View.condenser_view.Frame(0);
        View.condenser_view.skip_button.Press();
    });
}

/// <summary>What can be exchanged: there are too few epic monsters.</summary>
public sealed class RarifierEmptyBench : AlchemistScene
{
    public override void Open() => Open(9, static () =>
    {
        Catch(CharacterRarity.COMMON, 8);
        Catch(CharacterRarity.RARE, 8);
        View.ShowRarifier([]);
    });
}

public sealed class RarifierBench : AlchemistScene
{
    public override void Open() => Open(5, static () => View.ShowRarifier(Catch(CharacterRarity.COMMON, 8)));
}

public sealed class RarifierRestBench : AlchemistScene
{
    public override void Open() => Open(10, static () =>
    {
        View.ShowRarifier(Catch(CharacterRarity.LEGENDARY, 6));
        View.rarifier_view.start_button.Press();
    });
}
