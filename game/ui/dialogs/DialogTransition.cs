/*
 * Base of a dialog's movements: Start must be written, Step is optional.
 */
namespace Vostle;

public abstract class DialogTransition(Dialog dialog)
{
    public readonly Dialog dialog = dialog;

    public abstract void Start(Action? on_complete);

    public virtual void Step(float dt) { }
}
