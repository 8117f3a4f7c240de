/*
 * Turns clicks on the world into battery taps and drags into camera movement. Init must hand over
 * the party first, as clicks count nothing without its leader. The pointer that begins a drag owns
 * it through current_drag_pointer_id, and the drag events of others are ignored until it ends.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Taps and drags on the world.</summary>
public sealed class MovementControls : Component, IDown, IClick, IDrag
{
    /// <summary>The id of no pointer.</summary>
    private const int nobody = -4;

    private int current_drag_pointer_id = nobody;
    private float down_pos;
    private Cursor? cursor;

    public TapBattery tap_battery;
    public World world;
    public WorldParty? player_party;

    /// <summary>The touch area reaches from the top of the interface to the top of the screen.</summary>
    public void Init(WorldParty player_party, PlayScene play_scene)
    {
        (this.player_party, cursor) = (player_party, Objects.Find<Cursor>());
        // Pixels from the screen's middle: an interface of 100 at scale 2 on a screen 960 high
        // gives 200 - 480 = -280, so the box becomes 760 pixels high.
        float bottom = play_scene.bottom_gui_container.Height * EngineUtil.GetRootScale() - Screen.Height / 2f;
        var size = new Vector2(Screen.Width, Screen.Height / 2f - bottom) / EngineUtil.pixels_per_unit;
        var box = Get<TouchBox>()!;
        (box.Size, box.Offset) = (size, new(0, bottom / EngineUtil.pixels_per_unit + size.Y / 2));
    }

    /// <summary>
    /// Without this, a drag cut off here would keep its id and DragBegin would refuse later ones.
    /// </summary>
    protected override void TurnedOff() => current_drag_pointer_id = nobody;

    public void Down(in PointerEvent e) => cursor.OrNone()?.SpawnFx();

    public void Click(in PointerEvent e)
    {
        if (player_party?.GetLeader() is not { } leader || leader.IsInvulnerable()) return;
        // A missing chunk gives null, which isn't false, so it adds no tap either.
        if (world.GetCurrentChunk()?.idx.IsHome() == false) tap_battery.AddTap();
    }

    public void DragBegin(in PointerEvent e)
    {
        if (current_drag_pointer_id != nobody) return;
        (down_pos, current_drag_pointer_id) = (e.Position.X, e.Id);
        View?.Grab();
    }

    public void Drag(in PointerEvent e)
    {
        if (e.Id == current_drag_pointer_id) View?.Drag(e.Position.X - down_pos);
    }

    public void DragEnd(in PointerEvent e)
    {
        if (e.Id != current_drag_pointer_id) return;
        View?.EndGrab(false);
        current_drag_pointer_id = nobody;
    }

    private VostleCamera? View => Owner.GetInParents<VostleCamera>();
}
