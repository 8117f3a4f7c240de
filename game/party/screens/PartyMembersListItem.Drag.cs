using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A column is taken out of its row, which closes and opens again where it would be dropped.</summary>
public partial class PartyMembersListItem : IDrag
{
    /// <summary>Half the width of a place in the row, in units of the interface's camera. It is a little less than half a column.</summary>
    private const float near = 0.4f;

    private const float drop_gain = 0.4f;

    private readonly List<PartyMembersListItem> cached_siblings = [];
    private readonly List<float> places = [];
    private Vector2 og_offset;
    private IDisposable? touch_block;

    public bool is_dragging;
    public int drag_owner;
    /// <summary>The gap that keeps the place of the dragged column in the row.</summary>
    public SceneObject? filler_go;
    public int og_slot_idx;
    public int target_slot_idx;
    public SceneObject? og_parent;

    void IDrag.DragBegin(in PointerEvent e)
    {
        if (!can_drag || is_dragging || e.Camera == null || EngineUtil.GetRootCanvas() is not { } canvas) return;
        og_parent = Owner.Parent!;
        Gliding.Stop(og_parent);
        og_slot_idx = target_slot_idx = Owner.SiblingIndex;
        places.Clear();
        places.AddRange(og_parent.Children.Select(static column => column.WorldPosition.X));
        foreach (var other in og_parent.GetAllInChildren<PartyMembersListItem>())
            if (other != this && other.can_drag)
            {
                other.can_drag = false;
                cached_siblings.Add(other);
            }
        touch_block = og_parent.Get<Group>()?.BlockTouches();
        // The place where the finger took hold of the column. A quick finger is far away by now.
        og_offset = Owner.WorldPosition - e.Camera.ToWorld(e.Start);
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
        target_slot_idx = FindTarget(Owner.WorldPosition.X);
        if (filler_go.SiblingIndex != target_slot_idx) Gliding.Change(og_parent, () => filler_go.SiblingIndex = target_slot_idx);
    }

    /// <summary>Between the nearest places on both sides, and never among the empty columns.</summary>
    private int FindTarget(float x)
    {
        int first = 0, last = places.Count - 1;
        while (first < last && og_parent!.Children[first].Get<FillablePartyMembersListItem>() != null) first++;
        int below = last, above = first;
        while (below > first && places[below] + near >= x) below--;
        while (above <= last && places[above] - near <= x) above++;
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
        Drop(og_parent, target_slot_idx);
        SyncTraits();
        EngineUtil.GetAudioPlayer()?.PlayRaw(item_button.click_sfx, drop_gain);
        if (target_slot_idx == og_slot_idx) return;
        var (profile, members) = (VostleUtil.GetProfile(), VostleUtil.GetProfile().GetParty(party_id).members);
        int from = members.IndexOf(character.id), to = Math.Min(PartyInstance.max_members - 1 - target_slot_idx, members.Count - 1);
        if (from >= 0 && from != to) profile.MoveCharacterInParty(party_id, from, to);
    }

    private void Drop(SceneObject row, int place)
    {
        var dropped_at = Owner.WorldPosition;
        Gliding.Change(row, () =>
        {
            EndDrag();
            Owner.SetParent(row, keepWorld: true);
            Owner.SiblingIndex = place;
        });
        Owner.GlideFrom(dropped_at);
    }

    private void Discard()
    {
        EndDrag();
        Pool.Return(Owner);
    }

    private void EndDrag()
    {
        is_dragging = false;
        touch_block?.Dispose();
        touch_block = null;
        foreach (var other in cached_siblings)
            if (other.Exists()) other.can_drag = true;
        cached_siblings.Clear();
        if (filler_go.Exists()) DestroyNow(filler_go);
        filler_go = null;
        og_parent = null;
    }
}
