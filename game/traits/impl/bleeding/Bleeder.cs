namespace Vostle;

/// <summary>Makes whom its owner strikes bleed, when a condition holds.</summary>
public abstract class Bleeder<H> : TraitImpl where H : BleederHelper
{
    /// <summary>Of the struck monster, the hit, and whether it was critical. Set in <see cref="TraitImpl.Init"/>.</summary>
    public Func<CharacterInstance, Damage, bool, bool> condition;
    public Action<Damage>? on_stab;
}
