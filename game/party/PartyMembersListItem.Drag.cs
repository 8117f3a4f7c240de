using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A column is taken out of its row, which closes and opens again where it would be dropped.</summary>
public partial class PartyMembersListItem : IDrag
{
    private const int max_members = 5;

    /// <summary>In the units of the interface's camera: a little less than half a column.</summary>
    private const float near = 0.4f;

    private readonly List<PartyMembersListItem> cached_siblings = [];
    private Vector2 og_offset;

    public bool is_dragging;
    public int drag_owner;
    /// <summary>Keeps its place in the row.</summary>
    public SceneObject? filler_go;
    public int og_slot_idx;
    public int target_slot_idx;
    public SceneObject? og_parent;

    void IDrag.DragBegin(in PointerEvent e)
    {
        if (!can_drag || is_dragging || e.Camera == null || EngineUtil.GetRootCanvas() is not { } canvas) return;
        og_parent = Owner.Parent!;
        og_slot_idx = target_slot_idx = Owner.SiblingIndex;
        foreach (var other in og_parent.GetAllInChildren<PartyMembersListItem>())
            if (other != this && other.can_drag)
            {
                other.can_drag = false;
                cached_siblings.Add(other);
            }
        og_offset = Owner.WorldPosition - e.Camera.ToWorld(e.Position);
        Owner.SetParent(canvas.Owner, keepWorld: true);
        filler_go = Templates.Make(filler_fab, og_parent);
        filler_go.SiblingIndex = og_slot_idx;
        (is_dragging, drag_owner) = (true, e.Id);
        SyncTraits();
    }

    void IDrag.Drag(in PointerEvent e)
    {
        if (!is_dragging || e.Id != drag_owner || !can_drag || e.Camera == null) return;
        if (!og_parent.Exists() || !og_parent.IsLive || !filler_go.Exists())
        {
            Discard();
            return;
        }
        Owner.WorldPosition = e.Camera.ToWorld(e.Position) + og_offset;
        target_slot_idx = FindTarget(og_parent, Owner.WorldPosition.X);
        if (filler_go.SiblingIndex != target_slot_idx) filler_go.SiblingIndex = target_slot_idx;
    }

    /// <summary>Between the nearest columns on both sides, and never among the empty ones.</summary>
    private static int FindTarget(SceneObject row, float x)
    {
        int first = 0;
        while (first < row.Children.Count - 1 && row.Children[first].Get<FillablePartyMembersListItem>() != null) first++;
        int below = row.Children.Count - 1, above = first;
        while (below > first && row.Children[below].WorldPosition.X + near >= x) below--;
        while (above < row.Children.Count && row.Children[above].WorldPosition.X - near <= x) above++;
        if (above == row.Children.Count) above = max_members;
        return (int)((above - below) * 0.5f + below);
    }

    void IDrag.DragEnd(in PointerEvent e)
    {
        if (!is_dragging || e.Id != drag_owner) return;
        if (!og_parent.Exists() || !og_parent.IsLive)
        {
            Discard();
            return;
        }
        var (row, target) = (og_parent, target_slot_idx);
        EndDrag();
        Owner.SetParent(row, keepWorld: true);
        Owner.SiblingIndex = target;
        SyncTraits();
        if (target == og_slot_idx) return;
        var (profile, members) = (VostleUtil.GetProfile(), VostleUtil.GetProfile().GetParty(party_id).members);
        int from = members.IndexOf(character.id), to = Math.Min(max_members - 1 - target, members.Count - 1);
        if (from >= 0 && from != to) profile.MoveCharacterInParty(party_id, from, to);
    }

    private void Discard()
    {
        EndDrag();
        Pool.Return(Owner);
    }

    private void EndDrag()
    {
        is_dragging = false;
        foreach (var other in cached_siblings)
            if (other.Exists()) other.can_drag = true;
        cached_siblings.Clear();
        if (filler_go.Exists()) DestroyNow(filler_go);
        filler_go = null;
        og_parent = null;
    }
}
