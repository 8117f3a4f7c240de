using Engine;

namespace Vostle;

/// <summary>What the dispatcher of raw touches tells, apart from the interface's own events.</summary>
public interface ITouched : IPointerHandler
{
    void QVOnPointerEnter(Touch touch) { }

    void QVOnPointerDown(Touch touch) { }

    /// <summary>Some finger has moved, whichever.</summary>
    void QVOnPointerDrag() { }

    void QVOnPointerClick(Touch touch) { }

    void QVOnPointerUp(Touch touch) { }

    void QVOnPointerExit(Touch touch) { }
}
