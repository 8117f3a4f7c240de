/*
 * Decides what a dying body leaves behind and whether it may return; the drop switches are plain
 * fields that callers set from outside.
 */
namespace Vostle;

public partial class WorldCharacter
{
    public bool gold_drop_enabled = true;
    public bool item_drop_enabled = true;
    public bool self_drop_enabled = true;
    public bool self_drop_forced;

    public void PrettyDie(WorldCharacter? killer) { }

    public void SpawnDrops(WorldParty killers_party) { }

    /// <summary>
    /// One refusing trait is enough, and a body without traits can return.
    /// </summary>
    public bool CanResurrect()
    {
        foreach (var trait in trait_impls)
            if (!trait.GetCanResurrect()) return false;
        return true;
    }
}
