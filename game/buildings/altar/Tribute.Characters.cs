using Engine;

namespace Vostle;

/// <summary>The monsters of a tribute, and the choice of those who are given away.</summary>
public partial class Tribute
{
    private const int most_in_a_row = 4, cell_width = 58, cell_height = 50;

    private readonly List<(TributeDefMember member, TributeMemberListItem item)> members = [];
    private IReadOnlyList<TributeDefMember>? synced_missing;

    /// <summary>The rarest last.</summary>
    public void SyncCharacters()
    {
        EngineUtil.DestroyAllChildren(character_container);
        members.Clear();
        foreach (var member in def.characters.OrderBy(static member => CharacterDefStore.Get(member.personality).rarity))
        {
            var item = Templates.Make<TributeMemberListItem>(character_fab, character_container);
            item.Init(member.personality);
            members.Add((member, item));
        }
        // Two rows of nearly the same length.
        int num_rows = members.Count > most_in_a_row ? 2 : 1;
        character_container.Get<Rectangle>()!.Size = new((members.Count + num_rows - 1) / num_rows * cell_width, 2 * cell_height);
    }

    /// <summary>Pale: nobody in the bag can be given for this one.</summary>
    private void SyncMissing()
    {
        var missing = IsNext && !altar_impl.IsPayingTribute() ? altar_impl.GetMissing() : [];
        if (missing == synced_missing) return;
        synced_missing = missing;
        var left = missing.ToList();
        for (int i = members.Count - 1; i >= 0; i--) members[i].item.SetMissing(left.Remove(members[i].member));
    }

    private void TellMissing() =>
        LockTracker.Tell(string.Join('\n', altar_impl.GetMissing().Select(static member => TributeMemberListItem.TellWhere(member.personality)).Distinct()), sacrifice_button);

    private void ChooseMonsters()
    {
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
            new(InventoryFilterID.FULFILLS_TRIBUTE, def.id),
        ];
        work_area.GoToInventoryScene(filters, "tribute", [], def.characters.Count, Sacrifice, work_area.GoToAltar, CanChoose,
            chosen => altar_impl.ApplySelected(def, chosen).Count == 0, Inventory.GetLoss(def.characters.Count));
    }

    private void Sacrifice(List<CharacterInstance> chosen)
    {
        altar_impl.BeginTribute(chosen);
        work_area.GoToAltar();
    }

    /// <summary>Somebody is still wanted whom this one can be.</summary>
    private bool CanChoose(CharacterInstance monster, IReadOnlyList<CharacterInstance> chosen)
    {
        if (chosen.Contains(monster)) return true;
        if (chosen.Count >= def.characters.Count) return false;
        var wanted = def.characters.Select(static member => member.personality).ToList();
        foreach (var one in chosen) wanted.Remove(one.def.personality);
        return wanted.Exists(kind => kind == monster.def.personality || monster.IsDummy() && monster.def.rarity >= CharacterDefStore.Get(kind).rarity);
    }
}

/// <summary>The picture of one required monster. A tap on one that is missing says where to look for it.</summary>
public sealed class TributeMemberListItem : Component, IClick
{
    private static readonly Rgba pale = new(0.45f, 0.4f, 0.5f);

    private CharacterPersonality personality;
    private bool is_missing;

    public Image frame;

    public void Init(CharacterPersonality personality)
    {
        this.personality = personality;
        var def = CharacterDefStore.Get(personality);
        Get<CharacterPortrait>()!.Init(personality, false, 0);
        frame.Sprite = Skin.Sprite(Skin.CardName(def.rarity));
        Get<Tooltipped>()!.Init($"{CharacterDataHelpers.GetLocalizedString(personality)}/{def.tribe}", HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);
    }

    public static string TellWhere(CharacterPersonality personality) =>
        CharacterDataHelpers.GetLocalizedString(personality) + (SpawnBoxSyncer.TellMaps(CharacterDefStore.Get(personality)) is { Length: > 0 } maps ? ": " + maps : "");

    public void Click(in PointerEvent e)
    {
        if (is_missing) LockTracker.Tell(TellWhere(personality), this);
    }

    public void SetMissing(bool is_missing)
    {
        this.is_missing = is_missing;
        foreach (var image in Owner.GetAllInChildren<Image>()) image.Color = image.Color with { R = is_missing ? pale.R : 1, G = is_missing ? pale.G : 1, B = is_missing ? pale.B : 1 };
    }
}
