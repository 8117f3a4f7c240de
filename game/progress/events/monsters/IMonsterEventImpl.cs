namespace Vostle;

/// <summary>What an event changes about a kind of monster, for everybody of that kind.</summary>
public interface IMonsterEventImpl
{
    /// <summary>Changes the kind. A second call changes nothing more.</summary>
    void Transform(CharacterDef def);

    /// <summary>Changes the kind back. Its gold stays as the event has set it.</summary>
    void Untransform(CharacterDef def);
}

/// <summary>The kind turns up everywhere and carries a fortune.</summary>
public sealed class RegularMonsterEventImpl : IMonsterEventImpl
{
    public void Transform(CharacterDef def) => (def.first_dimension, def.gold_drop) = (0, GoldDrop.SPECIAL);

    public void Untransform(CharacterDef def) => def.first_dimension = -1;
}

/// <summary>Dummies learn to fight for a weekend.</summary>
public sealed class DummyEventImpl : IMonsterEventImpl
{
    private const int stat = 5;

    public void Transform(CharacterDef def)
    {
        (def.first_dimension, def.gold_drop) = (0, GoldDrop.NONE);
        (def.@int, def.str, def.vit, def.atk_spd) = (stat, stat, stat, 1);
    }

    public void Untransform(CharacterDef def)
    {
        def.first_dimension = -1;
        (def.@int, def.str, def.vit, def.atk_spd) = (0, 0, 0, 0);
    }
}
