/*
 * Fills a container with objects made from templates, first one for each subject, then the empty
 * places. Init clears the container and stores its arguments before it adds anything, so that an
 * override of InitItem can already read parms and the callbacks. Here InitItem does nothing:
 * subclasses tie an item to its subject there.
 */
using Engine;

namespace Vostle;

/// <summary>A list with one item for each subject, and empty places up to a capacity.</summary>
public abstract class UIList<T, P> : Component
{
    public Template item_fab;
    /// <summary>The template of an empty place, which holds a button. Lists without empty places have none.</summary>
    public Template? empty_slot_fab;
    public int capacity;
    public SceneObject container;
    public P parms;
    public Action<T>? on_choose;
    public Action? on_choose_empty;
    public Func<T, bool>? can_choose;

    public void Init(IReadOnlyList<T> subjects, int capacity, P parms, Action<T>? on_choose, Action? on_choose_empty, Func<T, bool>? can_choose)
    {
        EngineUtil.DestroyAllChildren(container);
        (this.capacity, this.parms, this.on_choose, this.on_choose_empty, this.can_choose) = (capacity, parms, on_choose, on_choose_empty, can_choose);
        foreach (var subject in subjects) AddItem(subject);
        // With 3 subjects and a capacity of 5 this runs for 3 and 4 and adds two places. With 5
        // subjects or more it adds none, and no subject is left out.
        for (int i = subjects.Count; i < capacity; i++) AddEmptyItem();
    }

    public void AddItem(T subject)
    {
        var item = Templates.Make(item_fab);
        InitItem(item, subject);
        item.SetParent(container);
    }

    public void AddEmptyItem()
    {
        var item = Templates.Make(empty_slot_fab!);
        InitEmptyItem(item);
        item.SetParent(container);
    }

    protected virtual void DefaultItemSelectionBehavior(T subject) { }

    protected virtual void InitItem(SceneObject item, T subject) { }

    protected virtual void DefaultEmptyItemSelectionBehavior() { }

    /// <summary>
    /// The callback is looked up at the click, so one that is set later still counts; while it is
    /// null, the default behaviour runs.
    /// </summary>
    protected virtual void InitEmptyItem(SceneObject item) => item.Get<QVButton>()!.OnClick += () => (on_choose_empty ?? DefaultEmptyItemSelectionBehavior)();
}

public abstract class UIListItem<T> : Component
{
    public virtual void Init(T subject, Action on_click) { }
}
