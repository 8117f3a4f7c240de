namespace Engine;

/// <summary>A number from 0 to 1 that only dragging changes: a tap on the way to something else must not.</summary>
public class Slider : Control, IDrag
{
    private float value, valueAtStart;
    private SceneObject? fill, handle;

    public Action<float>? OnChange { get; set; }

    /// <summary>Ends at the value, between the edges of its parent.</summary>
    public SceneObject? Fill
    {
        get => fill;
        set
        {
            fill = value;
            Show();
        }
    }

    /// <summary>Stands at the value.</summary>
    public SceneObject? Handle
    {
        get => handle;
        set
        {
            handle = value;
            Show();
        }
    }

    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetQuietly(value);
            if (this.value != before) OnChange?.Invoke(this.value);
        }
    }

    /// <summary>Without its event.</summary>
    public void SetQuietly(float value)
    {
        this.value = Math.Clamp(value, 0, 1);
        Show();
    }

    public void DragBegin(in PointerEvent e) => valueAtStart = value;

    public void Drag(in PointerEvent e)
    {
        if (!IsInteractable || e.Camera is not { } view) return;
        float length = view.Onto(Owner.Matrix).A * Owner.Rect!.Width;
        if (length != 0) Value = valueAtStart + (e.Position.X - e.Start.X) / length;
    }

    private void Show()
    {
        if (fill?.Rect is { } end) end.AnchorMax = new(value, end.AnchorMax.Y);
        if (handle?.Rect is { } place) place.SetAnchors(new(value, place.AnchorMin.Y), new(value, place.AnchorMax.Y));
    }
}
