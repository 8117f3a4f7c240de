namespace Vostle;

/// <summary>The biller for a store of one's own, which there isn't.</summary>
public sealed class FiatBiller : IProductBiller
{
    public event Action? OnSuccess { add { } remove { } }

    public event Action<BillerErrorCode>? OnFailure { add { } remove { } }

    public void Bill(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure) =>
        throw new NotImplementedException("there is no store that takes money");
}
