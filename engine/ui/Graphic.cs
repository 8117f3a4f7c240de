using System.Numerics;

namespace Engine;

/// <summary>What an interface object shows in its rectangle.</summary>
public abstract class Graphic : Visual
{
    private bool? takesTouches;

    /// <summary>
    /// Unless set, only when a component beside it handles touches: health bars must not swallow taps meant for the world,
    /// nor icons those for their button.
    /// </summary>
    public bool TakesTouches
    {
        get => takesTouches ?? Ui.Handles<IPointerHandler>(Owner);
        set => takesTouches = value;
    }

    /// <summary>In units, as it looks best.</summary>
    public abstract Vector2 PreferredSize { get; }

    /// <summary>A control's tint, apart from the colour that the game sets.</summary>
    internal Rgba Shade = Rgba.White;

    internal override void Attached()
    {
        base.Attached();
        Rectangle.Ensure(Owner);
    }

    internal virtual void Resized() { }

    /// <summary>What it shows has another preferred size.</summary>
    protected void TellPreferred()
    {
        if (Owner?.Rect is { } rect && rect.Fit != Fit.None) LayoutQueue.Add(Owner);
    }
}
