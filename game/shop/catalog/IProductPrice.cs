namespace Vostle;

/// <summary>A price. Its text form is what labels show.</summary>
public interface IProductPrice
{
    decimal Amount { get; set; }

    /// <summary>"usd", "gems" or "tickets"; some portals have "glims".</summary>
    string Currency { get; set; }

    string ToString();

    /// <summary>The catalog hands out the prices themselves: whoever wants another amount changes a copy.</summary>
    IProductPrice Clone();
}
