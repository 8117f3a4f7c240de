using System.Numerics;

namespace Engine;

/// <summary>Tests push the same events as the window; they are delivered in the next frame.</summary>
public sealed partial class Host
{
    /// <summary>Moves of the pointer from the beginning of a drag to its end.</summary>
    private const int DragMoves = 8;

    /// <summary>Who taps and drags: the mouse, or a finger from 0.</summary>
    public int Pointer { get; set; } = Input.Mouse;

    /// <summary>Taps the middle of an active object, called by its name or by a path such as "sell_dialog/ok_button".</summary>
    public void Tap(string name) => Tap(Named(name));

    public void Tap(SceneObject x) => Tap(Ui.Centre(x));

    public void Tap(Vector2 point)
    {
        Press(point);
        Release(point);
    }

    /// <summary>Presses an object in its middle, and lets go after a while.</summary>
    public void Hold(SceneObject x, float seconds)
    {
        var point = Ui.Centre(x);
        Press(point);
        Run(seconds);
        Release(point);
    }

    /// <summary>Drags an object, held in its middle, by so many pixels.</summary>
    public void Drag(SceneObject x, Vector2 way) => Drag(Ui.Centre(x), Ui.Centre(x) + way);

    public void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        for (int i = 1; i <= DragMoves; i++) MovePointer(Vector2.Lerp(from, to, i / (float)DragMoves));
        Release(to);
    }

    public void Press(Vector2 point, PointerButton button = PointerButton.Primary) => Input.Push(new(InputKind.Down, Pointer, point, button));

    public void MovePointer(Vector2 point) => Input.Push(new(InputKind.Move, Pointer, point));

    public void Release(Vector2 point, PointerButton button = PointerButton.Primary) => Input.Push(new(InputKind.Up, Pointer, point, button));

    /// <summary>The system has taken the touch away.</summary>
    public void Cancel(Vector2 point) => Input.Push(new(InputKind.Cancel, Pointer, point));

    /// <summary>The pointer is no longer over the window, so nothing under it stays lit.</summary>
    public void LeaveWindow() => Input.Push(new(InputKind.Leave, Input.Mouse, Input.Pointer));

    public void Wheel(Vector2 point, float notches) => Input.Push(new(InputKind.Wheel, Input.Mouse, point, Wheel: new(0, notches)));

    public void Key(Key key) => Input.Push(new(InputKind.Key, Key: key));

    public void Type(string text) => Input.Push(new(InputKind.Text, Text: text));

    private static SceneObject Named(string path)
    {
        var names = path.Split('/');
        var found = Objects.FindName(names[0]);
        foreach (var name in names[1..]) found = found?.Child(name);
        return found ?? throw new InvalidOperationException($"nothing active is called \"{path}\"");
    }
}
