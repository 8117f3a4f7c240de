namespace Vostle;

/// <summary>Hypnotizes whom it hits, who then strikes its own party.</summary>
public sealed class Mesmerize : MindTrick
{
    protected override StatusEffect MakeEffect() => new StuporEffect(Duration, Body, TraitID.MESMERIZE);
}

public sealed class MesmerizeHelper : TroubleHelper;
