using Engine;

namespace Vostle;

/// <summary>A list of traits: a row for each of them, then one for each empty slot.</summary>
public sealed class TraitList : Component
{
    private TraitListParams parms;

    public Template item_fab;
    public Template empty_slot_fab;
    public SceneObject container;
    /// <summary>The number of rows to fill up to with empty slots, or -1 for none.</summary>
    public int capacity;

    public void Init(List<TraitInstance> subjects, int capacity, TraitListParams parms)
    {
        EngineUtil.DestroyAllChildren(container, immediate: true);
        (this.capacity, this.parms) = (capacity, parms);
        foreach (var subject in subjects) AddItem(subject);
        for (int i = subjects.Count; i < capacity; i++) AddEmptyItem();
    }

    private void AddItem(TraitInstance subject)
    {
        var row = Templates.Make<TraitListItem>(item_fab, container);
        if (parms.on_choose != null) row.Init(subject, parms.character, parms.on_choose, parms.price);
        else row.Init(subject, parms.character, parms.party_id, parms.on_back);
    }

    private void AddEmptyItem() =>
        Templates.Make<FillableEmptyTraitListItem>(empty_slot_fab, container).Init(parms.character, parms.party_id, parms.on_back);
}
