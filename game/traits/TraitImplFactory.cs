/*
 * Looks up the maker of a trait by its id and calls it; an id without a row gives null.
 */
namespace Vostle;

/// <summary>Makes the behaviour of a trait that a monster brings into the world.</summary>
public sealed class TraitImplFactory
{
    private static readonly Dictionary<TraitID, FactoryFun> trait_factory_funs =
        TraitRow.all.ToDictionary(static row => row.def.trait_id, static row => row.make);

    public delegate TraitImpl FactoryFun(TraitInstance instance, CharacterInstance character, World world);

    public TraitImpl? CreateTrait(TraitInstance instance, CharacterInstance character, World world) =>
        trait_factory_funs.GetValueOrDefault(instance.trait_id)?.Invoke(instance, character, world);

    /// <summary>
    /// Has the signature of FactoryFun, so Make of a behaviour type can serve as a row's maker.
    /// Init follows at once, because the parameterless constructor cannot set the owner or the
    /// world.
    /// </summary>
    internal static TraitImpl Make<T>(TraitInstance instance, CharacterInstance character, World world) where T : TraitImpl, new()
    {
        var impl = new T();
        impl.Init(instance, character, world);
        return impl;
    }
}
