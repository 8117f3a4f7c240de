namespace Vostle;

/// <summary>What a product costs. Its text form is what price labels show.</summary>
public interface IProductPrice
{
    decimal Amount { get; set; }

    /// <summary>"usd", "gems" or "tickets"; some portals have "glims".</summary>
    string Currency { get; set; }

    string ToString();

    /// <summary>The catalog hands out the prices themselves: whoever wants another amount changes a copy.</summary>
    IProductPrice Clone();
}
