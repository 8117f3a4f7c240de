namespace Vostle;

/// <summary>Fuses two monsters into one.</summary>
public sealed class SecretLabImpl : BuildingImpl
{
    /// <summary>The monster that is fused, and the one used up, neither yet changed.</summary>
    public Action<CharacterInstance, CharacterInstance>? on_complete_fusion;

    public bool IsFusionInProgress() => false;

    public bool IsFusionReady() => false;

    public double GetFusionTimeRemaining() => 0;
}
