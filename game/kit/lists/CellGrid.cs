using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// Equal cells in rows, inside a scroll view. Only those in view exist, so a list of thousands opens and scrolls like one of ten.
/// </summary>
public sealed class CellGrid : LayoutGroup, ILate
{
    private readonly Dictionary<int, SceneObject> shown = [];
    private readonly List<int> leaving = [];

    public Vector2 cell_size;
    public int columns = 2;

    /// <summary>Makes the cell of an index, or takes it from the pool; it belongs to the grid until it is given back.</summary>
    public Func<int, SceneObject> take_cell;
    public Action<SceneObject> return_cell = Pool.Return;

    public int Count { get; private set; }

    public IReadOnlyDictionary<int, SceneObject> Shown => shown;

    /// <summary>The cells in view without their indices, to be walked in every frame.</summary>
    public Dictionary<int, SceneObject>.ValueCollection Cells => shown.Values;

    private Vector2 Pitch => cell_size + Gaps;

    /// <summary>Shows so many cells, all of them taken anew.</summary>
    public void Fill(int count)
    {
        Clear();
        Count = count;
        Touch();
        Late(0);
    }

    public void Clear()
    {
        foreach (var cell in shown.Values) return_cell(cell);
        shown.Clear();
        Count = 0;
    }

    public void Late(float dt)
    {
        var (first, end) = GetRange();
        foreach (int i in shown.Keys)
            if (i < first || i >= end) leaving.Add(i);
        foreach (int i in leaving)
        {
            return_cell(shown[i]);
            shown.Remove(i);
        }
        leaving.Clear();
        for (int i = first; i < end; i++)
        {
            if (shown.ContainsKey(i)) continue;
            var cell = shown[i] = take_cell(i);
            cell.SetParent(Owner);
            Touch();
        }
    }

    private (int First, int End) GetRange()
    {
        float top = Get<Rectangle>()!.Y - Insets.Top, height = Owner.Parent!.Get<Rectangle>()!.Height;
        int first_row = Math.Max(0, (int)MathF.Floor(top / Pitch.Y)), end_row = (int)MathF.Ceiling((top + height) / Pitch.Y);
        return (Math.Min(Count, first_row * columns), Math.Clamp(end_row * columns, 0, Count));
    }

    protected override Vector2 Arrange(Vector2 area)
    {
        foreach (var (i, cell) in shown) Put(cell.Get<Rectangle>()!, i % columns * Pitch.X, i / columns * Pitch.Y);
        int rows = (Count + columns - 1) / columns;
        return new Vector2(columns, rows) * Pitch - Gaps;
    }
}
