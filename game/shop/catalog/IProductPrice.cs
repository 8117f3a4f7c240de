namespace Vostle;

/// <summary>Its text form is what price labels show.</summary>
public interface IProductPrice
{
    /// <summary>"gems", "tickets", "glims", or a store's currency code.</summary>
    string Currency { get; }
}
