using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A column with the two icons that matter most now.</summary>
public sealed partial class ConditionalIcons : Component, IFrame
{
    private const int max_icons = 2, num_frames_between_updates = 30;
    /// <summary>Longer than any offer that has to be caught.</summary>
    private const float time_to_move_up = 20;

    private readonly List<ConditionalIconDef> wanted = [];
    private int frames_til_next_update = 10;
    private SceneObject? gap;

    /// <summary>The least important first.</summary>
    public readonly List<ConditionalIconDef> possible_icon_defs = [];
    public readonly Dictionary<string, SceneObject> active_icon_views = [];

    public bool HasWordsOut
    {
        get
        {
            for (int i = 0; i < Owner.Children.Count; i++)
                if (Owner.Children[i].GetInAll<FlagWords>()?.drawer.Active == true) return true;
            return false;
        }
    }

    public void Frame(float dt)
    {
        if (frames_til_next_update-- >= 1) return;
        frames_til_next_update = num_frames_between_updates;
        FindWanted();
        RemoveOthers();
        foreach (var def in wanted) Show(def);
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

    /// <summary>They fade beside the column.</summary>
    private void RemoveOthers()
    {
        foreach (var (name, view) in active_icon_views)
        {
            if (IsWanted(name)) continue;
            active_icon_views.Remove(name);
            if (!view.Exists()) continue;
            int place = view.SiblingIndex;
            view.SetParent(Owner.Parent, keepWorld: true);
            view.SiblingIndex = 0;
            view.Get<ConditionalIcon>()!.PrettyDestroy();
            if (place < Owner.Children.Count) KeepPlace(place, view.Get<Rectangle>()!.Size);
        }
    }

    /// <summary>The lower icon doesn't move away from a hand that reaches for it.</summary>
    private void KeepPlace(int place, Vector2 size)
    {
        gap = new("gap") { Rectangle.At(0, 0, size.X, size.Y) };
        Owner.Add(gap);
        gap.SiblingIndex = place;
        Tweens.Later(time_to_move_up, () => Destroy(gap)).Real().Bind(gap);
    }

    private bool IsWanted(string name)
    {
        foreach (var def in wanted)
            if (def.name == name) return true;
        return false;
    }

    /// <summary>Newcomers take the free place, or the lower one.</summary>
    private void Show(ConditionalIconDef def)
    {
        if (active_icon_views.TryGetValue(def.name, out var known) && known.Exists()) return;
        var view = active_icon_views[def.name] = Templates.Make(def.view_template, Owner);
        if (gap.Exists())
        {
            view.SiblingIndex = gap.SiblingIndex;
            Objects.DestroyNow(gap);
        }
        view.Add(new SettlesFirst { is_costly = true });
        def.init?.Invoke(view);
        view.Get<ConditionalIcon>()!.PrettyAppear();
    }
}
