using Engine;

namespace Vostle;

/// <summary>Beside a button that asks first: begins a new game in place of the saved one.</summary>
public sealed class DeleteSaveButton : Component
{
    protected override void Started() => Get<Button>()!.OnClick += ProfileReplacement.BeginNewGame;
}
