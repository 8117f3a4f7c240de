using Engine;

namespace Vostle;

/// <summary>Calls back when a press on its object is held.</summary>
public sealed class LongTouchListener : Component, IDown, IUp, IFrame
{
    public readonly LongTouchListenerModel model = new();

    public void AddListener(Action callback) => model.on_hold += callback;

    public void Down(in PointerEvent e) => model.OnPointerDown(e.Id);

    public void Up(in PointerEvent e) => model.OnPointerUp(e.Id);

    public void Frame(float dt) => model.Step(dt);
}
