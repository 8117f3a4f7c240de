using Engine;

namespace Vostle;

/// <summary>The game's own mouse pointer. It goes as soon as it comes, since the window has one already.</summary>
public sealed class Cursor : Component, IFrame
{
    private const float fx_time = 0.1f;

    public Template click_fx_fab;
    public ElCursorMode mode = ElCursorMode.NORMAL;
    /// <summary>The pressed mouse button, or -1.</summary>
    public int idx_owning_state = -1;

    protected override void Started() => Destroy(Owner);

    public void Frame(float dt) => Get<Rectangle>()!.Anchored = Input.Pointer / EngineUtil.GetRootScale();

    public void SetMode(ElCursorMode mode) => this.mode = mode;

    public void StartDown(int mouse_idx) => idx_owning_state = mouse_idx;

    public void EndDown() => idx_owning_state = -1;

    public void SpawnFx()
    {
        var fx = Pool.Take(click_fx_fab, Owner);
        fx.Get<Rectangle>()!.Anchored = new(-9.5f, 8.5f);
        Tweens.Later(fx_time, () => Pool.Return(fx)).Real();
    }
}

/// <summary>The canvas of that pointer, switched off like it.</summary>
public sealed class CursorCanvas : Component
{
    public Canvas canvas;
    public Camera camera;

    protected override void Started() => canvas.Enabled = camera.Owner.Active = false;
}

/// <summary>Turns the mouse pointer into a question mark while it is over the object.</summary>
public sealed class Interrogable : Component, IEnter, IExit
{
    private Cursor? cursor;

    public void Enter(in PointerEvent e) => SetMode(ElCursorMode.INTERROGATIVE);

    public void Exit(in PointerEvent e) => SetMode(ElCursorMode.NORMAL);

    private void SetMode(ElCursorMode mode) => (cursor = cursor.OrNone() ?? Objects.Find<Cursor>())?.SetMode(mode);
}
