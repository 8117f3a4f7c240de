namespace Vostle;

/// <summary>Strikes a whole party by chance.</summary>
public abstract class SplashHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public abstract float GetDamageMulti(TraitInstance instance);
}
