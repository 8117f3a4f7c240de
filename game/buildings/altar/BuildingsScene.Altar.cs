/*
 * Lets other code open the altar's sheet, and does nothing when the scene has no altar panel.
 */
namespace Vostle;

public partial class BuildingsScene
{
    public void OpenAltar() => GetPanel<AltarView>()?.Open();
}
