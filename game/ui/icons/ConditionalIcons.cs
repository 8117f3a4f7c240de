using Engine;

namespace Vostle;

/// <summary>The column of icons beside the world. It shows the two that matter most now.</summary>
public sealed partial class ConditionalIcons : Component, IFrame
{
    private const int max_icons = 2, num_frames_between_updates = 30;

    private readonly List<ConditionalIconDef> wanted = [];
    private int frames_til_next_update = 10;

    public SystemMessages? system_messages;

    /// <summary>The least important first.</summary>
    public readonly List<ConditionalIconDef> possible_icon_defs = [];
    public readonly Dictionary<string, SceneObject> active_icon_views = [];

    public void Frame(float dt)
    {
        MakeRoom();
        if (frames_til_next_update-- >= 1) return;
        frames_til_next_update = num_frames_between_updates;
        FindWanted();
        RemoveOthers();
        for (int i = 0; i < wanted.Count; i++) Show(wanted[i], i);
    }

    /// <summary>Switches the icons off while news stands in their place. So the time of an offer doesn't run meanwhile.</summary>
    private void MakeRoom()
    {
        bool has_room = system_messages is not { Owner.Children.Count: > 0 };
        for (int i = 0; i < Owner.Children.Count; i++)
        {
            var icon = Owner.Children[i];
            if (icon.Active == has_room) continue;
            icon.Active = has_room;
            if (has_room) icon.Get<ConditionalIcon>()!.PrettyAppear();
        }
    }

    private void FindWanted()
    {
        wanted.Clear();
        for (int i = possible_icon_defs.Count - 1; i >= 0; i--)
        {
            var def = possible_icon_defs[i];
            if (def.is_expired?.Invoke() == true) possible_icon_defs.RemoveAt(i);
            else if (def.condition() && wanted.Count < max_icons) wanted.Add(def);
        }
    }

    /// <summary>Takes unwanted icons out of the column. They fade outside it, so that the others move up at once.</summary>
    private void RemoveOthers()
    {
        foreach (var (name, view) in active_icon_views)
        {
            if (IsWanted(name)) continue;
            active_icon_views.Remove(name);
            if (!view.Exists()) continue;
            view.SetParent(Owner.Parent, keepWorld: true);
            view.SiblingIndex = 0;
            view.Get<ConditionalIcon>()!.PrettyDestroy();
        }
    }

    private bool IsWanted(string name)
    {
        foreach (var def in wanted)
            if (def.name == name) return true;
        return false;
    }

    private void Show(ConditionalIconDef def, int place)
    {
        if (active_icon_views.TryGetValue(def.name, out var known) && known.Exists())
        {
            known.SiblingIndex = place;
            return;
        }
        var view = active_icon_views[def.name] = Templates.Make(def.view_template, Owner);
        def.init?.Invoke(view);
        view.Get<ConditionalIcon>()!.PrettyAppear();
    }
}
