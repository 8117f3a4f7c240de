namespace Vostle;

/// <summary>Confuses whom it hits, who then strikes itself.</summary>
public sealed class Lobotomize : MindTrick
{
    protected override StatusEffect MakeEffect() => new ConfuseEffect(Duration, Body, TraitID.LOBOTOMIZE);
}

public sealed class LobotomizeHelper : TroubleHelper;
