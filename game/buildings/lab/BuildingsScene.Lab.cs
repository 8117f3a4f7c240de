namespace Vostle;

public partial class BuildingsScene
{
    /// <summary>Opens the laboratory with the monster that grows and the one that is used up.</summary>
    public void OpenLab(CharacterInstance? slot_0, CharacterInstance? slot_1) => GetPanel<SecretLab>()?.Open(slot_0, slot_1);
}
