using Engine;

namespace Vostle;

/// <summary>The traits of a whole side, body by body. It walks a copy: a trait's answer can kill or revive somebody.</summary>
public struct TeamTraits(IReadOnlyList<WorldCharacter> teammates) : IDisposable
{
    private readonly Snapshot<WorldCharacter> bodies = Snapshot.Of(teammates);
    private int body, trait = -1;

    public readonly TraitImpl Current => bodies[body].trait_impls[trait];

    public readonly TeamTraits GetEnumerator() => this;

    public bool MoveNext()
    {
        for (; body < bodies.Count; body++, trait = -1)
            if (++trait < bodies[body].trait_impls.Count) return true;
        return false;
    }

    public readonly void Dispose() => bodies.Dispose();
}
