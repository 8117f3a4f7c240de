using Engine;

namespace Vostle;

/// <summary>The monsters of a tribute, and the choice of those who are given away.</summary>
public partial class Tribute
{
    private const int most_in_a_row = 4, cell_width = 58, cell_height = 50, num_sparks = 24;
    private const float feast_time = 0.8f;

    /// <summary>The members' pictures, by the place of the member in the tribute.</summary>
    private readonly Dictionary<int, TributeMemberListItem> items = [];
    private (bool is_paying, IReadOnlyList<CharacterInstance?>? givers)? synced;

    public SparkBurst burst;
    public AudioClip light_clip;

    /// <summary>Makes a picture for each member, the rarest last.</summary>
    public void SyncCharacters()
    {
        EngineUtil.DestroyAllChildren(character_container);
        foreach (var (i, member) in def.characters.Index().OrderBy(static one => CharacterDefStore.Get(one.Item.personality).rarity))
        {
            items[i] = Templates.Make<TributeMemberListItem>(character_fab, character_container);
            items[i].Init(member.personality);
        }
        // Two rows of nearly the same length.
        int num_rows = items.Count > most_in_a_row ? 2 : 1;
        character_container.Get<Rectangle>()!.Size = new((items.Count + num_rows - 1) / num_rows * cell_width, 2 * cell_height);
    }

    /// <summary>Before the sacrifice the pictures show who can be given, afterwards how they slowly go.</summary>
    private void SyncGivers()
    {
        bool is_paying = IsNext && altar_impl.IsPayingTribute();
        var givers = is_paying || def.id <= LastClaimed ? null : altar_impl.GetOffer(def).givers;
        if (synced != (is_paying, givers))
        {
            synced = (is_paying, givers);
            foreach (var (i, item) in items)
            {
                if (givers == null) item.ShowGiven(is_paying, is_paying ? altar_impl.last_givers.ElementAtOrDefault(i) : null);
                else item.ShowGiver(givers[i]);
            }
        }
        if (!is_paying) return;
        float gone = altar_impl.IsTributeReady() ? 1 : altar_impl.GetRelativeTimeRemaining();
        foreach (var item in items.Values) item.Fade(gone);
    }

    /// <summary>Light and sparks for monsters that have just been given.</summary>
    private void Celebrate()
    {
        Get<Group>()!.Alpha = 1;
        foreach (var item in items.Values) item.Shine(feast_time);
        burst.Fire(Tone.Bright, num_sparks);
        EngineUtil.GetAudioPlayer()?.Play(light_clip, 0.8f, ChannelNames.sfx);
    }

    private void TellMissing()
    {
        var names = altar_impl.GetMissing().Select(static member => CharacterDataHelpers.GetLocalizedString(member.personality)).Distinct();
        LockTracker.Tell("Missing:\n" + string.Join('\n', names), sacrifice_button);
    }

    private void ChooseMonsters()
    {
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
            new(InventoryFilterID.FULFILLS_TRIBUTE, def.id),
        ];
        work_area.GoToInventoryScene(filters, "tribute", [], def.characters.Count, Sacrifice, work_area.GoToAltar, CanChoose,
            chosen => altar_impl.ApplySelected(def, chosen).Count == 0);
    }

    private void Sacrifice(List<CharacterInstance> chosen)
    {
        altar_impl.BeginTribute(chosen);
        work_area.GoToAltar();
    }

    /// <summary>Whether a member is still without a monster, and this one can stand for it.</summary>
    private bool CanChoose(CharacterInstance monster, IReadOnlyList<CharacterInstance> chosen)
    {
        if (chosen.Contains(monster)) return true;
        if (chosen.Count >= def.characters.Count) return false;
        var wanted = def.characters.Select(static member => member.personality).ToList();
        foreach (var one in chosen) wanted.Remove(one.def.personality);
        return wanted.Exists(kind => kind == monster.def.personality || monster.IsDummy() && monster.def.rarity >= CharacterDefStore.Get(kind).rarity);
    }
}
