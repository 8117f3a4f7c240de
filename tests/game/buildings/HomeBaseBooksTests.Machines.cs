using Vostle;

namespace Tests;

/// <summary>What goes into the machines, and what comes out.</summary>
public partial class HomeBaseBooksTests
{
    /// <summary>Chosen a while ago; much may have happened since.</summary>
    private readonly List<ItemInstance> chosen_items = [];
    private readonly List<CharacterInstance> chosen_monsters = [];

    private static AlchemistImpl Alchemist => Scene.building_host.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST)!;

    private static ApothecaryImpl Apothecary => Scene.building_host.GetImpl<ApothecaryImpl>(BuildingID.APOTHECARY)!;

    private static SecretLabImpl Lab => Scene.building_host.GetImpl<SecretLabImpl>(BuildingID.SECRET_LAB)!;

    private ItemInstance? AnyItem => Data.item_inventory.Count == 0 ? null : Util.Choose(Data.item_inventory, random);

    /// <summary>Six at most.</summary>
    [Deed]
    private Bill FindItem()
    {
        var kinds = ItemDefStore.GetAll().Values.Where(static item => item.is_active && item.category != ItemCategory.MULTI_POTION).ToList();
        var kind = Util.Choose(kinds, random).item_id;
        return Profile.AddItemToInventory(new(kind), ItemSourcesAndSinks.DROP) ? new() { Found = [kind] } : Bill.Nothing;
    }

    [Deed]
    private Bill UseItem()
    {
        if (AnyItem is not { } item) return Bill.Nothing;
        Profile.DepleteItem(item);
        return new() { Spent = [item.item_type] };
    }

    [Deed(is_free: true)]
    private Bill ChooseItems()
    {
        chosen_items.Clear();
        for (int i = 0; i < 2; i++)
            if (AnyItem is { } item) chosen_items.Add(item);
        return Bill.Nothing;
    }

    /// <summary>All of a batch or nothing of it, and never twice.</summary>
    [Deed]
    private Bill FetchBrews()
    {
        var (before, made) = (Data.item_inventory.ToList(), Apothecary.GetCurrentProductionLevel()!);
        int expected = (Apothecary.ClaimPotion() ? made.quantity : 0) + (Apothecary.ClaimScroll() ? made.scroll_quantity : 0);
        Assert.False(Apothecary.ClaimPotion() || Apothecary.ClaimScroll());
        List<ItemType> found = [.. Data.item_inventory.Except(before).Select(static item => item.item_type)];
        Assert.Equal(expected, found.Count);
        return new() { Found = found };
    }

    [Deed]
    private Bill TransformItem()
    {
        if (random.Next(2) == 0) ChooseItems();
        if (chosen_items is not [var item, ..] || Alchemist.IsTransformerActive()) return Bill.Nothing;
        var output = Alchemist.Transform(item);
        Assert.Null(Alchemist.Transform(item));
        return !Alchemist.IsTransformerActive() ? Bill.Nothing : new() { Spent = [item.item_type], Found = output == null ? [] : [output.item_type] };
    }

    [Deed]
    private Bill CondenseItems()
    {
        if (random.Next(2) == 0) ChooseItems();
        if (chosen_items is not [var one, var other] || Alchemist.IsCondenserActive()) return Bill.Nothing;
        var output = Alchemist.Condense(one, other);
        Assert.Null(Alchemist.Condense(one, other));
        return output == null ? Bill.Nothing : new() { Spent = [one.item_type, other.item_type], Found = [output.item_type] };
    }

    /// <summary>Gems for a machine that rests, and only then.</summary>
    [Deed]
    private Bill SkipRest()
    {
        bool can_skip = Alchemist.IsTransformerActive() && Alchemist.CanAffordSkipTransform();
        int price = can_skip ? Alchemist.GetTransformerSkipPrice() : 0;
        Alchemist.ForceCompleteTransform();
        Alchemist.ForceCompleteTransform();
        Assert.InRange(price, 0, 20);
        return new(0, -price);
    }

    [Deed(is_free: true)]
    private Bill ChooseMonsters()
    {
        chosen_monsters.Clear();
        chosen_monsters.AddRange(Data.character_inventory.Where(static monster => monster.def.rarity == CharacterRarity.COMMON && Profile.CanSpare(monster))
            .Take(Alchemist.GetRarifierRecipe(CharacterRarity.COMMON)!.num));
        return Bill.Nothing;
    }

    [Deed]
    private Bill RarifyMonsters()
    {
        if (random.Next(2) == 0) ChooseMonsters();
        if (Alchemist.IsRarifierActive()) return Bill.Nothing;
        var output = Alchemist.Rarify(chosen_monsters);
        Assert.Null(Alchemist.Rarify(chosen_monsters));
        return output == null ? Bill.Nothing : new() { Got = [output.id], Given = [.. chosen_monsters.Select(static monster => monster.id)] };
    }

    /// <summary>Somebody plays with the computer's date.</summary>
    [Deed(is_free: true)]
    private Bill LetClockRunAhead()
    {
        if (random.Next(3) == 0) QVTime.instance.NetworkNowSecs = QVTime.instance.NowSecs + random.NextDouble() * 48 * hour;
        return Bill.Nothing;
    }

    /// <summary>Both still belong to the player; now and then the one that should grow gets lost.</summary>
    [Deed]
    private Bill Fuse()
    {
        if (Lab.IsFusionInProgress() && random.Next(3) == 0)
        {
            long lost = Data.fusion_target_id;
            Profile.RemoveCharacterInstance(lost);
            return Profile.GetCharacterInstance(lost) == null ? new() { Given = [lost] } : Bill.Nothing;
        }
        if (Lab.IsFusionInProgress() || Lab.IsFusionReady() || IsBagFull) return Bill.Nothing;
        var (target, fodder) = (Catch(CharacterPersonality.MANTICORE), Catch(CharacterPersonality.MANTICORE));
        Profile.StartFusion(target, fodder);
        Profile.StartFusion(fodder, target);
        return new() { Got = [target.id, fodder.id] };
    }

    [Deed]
    private Bill FetchFusion()
    {
        if (!Lab.IsFusionReady()) return Bill.Nothing;
        var (target, fodder) = (Profile.GetCharacterInstance(Data.fusion_target_id)!, Data.fusion_fodder!);
        int level = target.fusion_level;
        Profile.FinishFusion();
        Profile.FinishFusion();
        Assert.Equal(level + 1, target.fusion_level);
        return new() { Given = [fodder.id] };
    }

    /// <summary>It is paid as if it had been sold by hand.</summary>
    [Deed]
    private Bill CatchForAssistant()
    {
        var monster = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.BAT), true, 1, null);
        Data.auto_sell_enabled = true;
        bool is_sold = Profile.CheckAutoSellCriteria(monster);
        if (is_sold) Assert.True(Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.DROP, false));
        Data.auto_sell_enabled = false;
        return is_sold ? new(monster.GetSellPrice()) : Bill.Nothing;
    }
}
