using Engine;

namespace Vostle;

/// <summary>Writes the game's version on the label beside it.</summary>
public sealed class VersionLabel : Component
{
    protected override void Started() => Get<Label>()!.Text = "v" + App.Version;
}
