namespace Vostle;

/// <summary>Takes the payment and hands over the goods.</summary>
public interface IProductBiller
{
    /// <summary>Raised after every purchase that went well, once the caller has heard of it.</summary>
    event Action? OnSuccess;
    event Action<BillerErrorCode>? OnFailure;

    /// <summary>Sells a product, and calls one of the two, once.</summary>
    void Bill(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure);
}
