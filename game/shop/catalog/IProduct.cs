namespace Vostle;

/// <summary>Something that the shop sells.</summary>
public interface IProduct
{
    string Id { get; set; }

    /// <summary>One of <see cref="VostleProductCategory"/>. It decides which page lists the product, and which promotion makes it cheaper.</summary>
    string Category { get; set; }

    /// <summary>When its sale ends, in seconds since the year 1; -1 for never.</summary>
    double EndDate { get; }

    /// <summary>The share that is taken off the price now: 0 for nothing, 1 for all.</summary>
    float Discount { get; }

    /// <summary>What it costs now.</summary>
    IProductPrice Price { get; }

    /// <summary>A text about it, empty when there is none: "title", "description", "details", "special_note", "bonus_note".</summary>
    string GetMetadata(string key);

    bool IsAvailable();

    void SetEndDate(DateTime end_date);

    /// <summary>Sells the product. Answers exactly once; after anything but <see cref="BillerErrorCode.NONE"/> nothing was paid and nothing came.</summary>
    void Buy(Action<BillerErrorCode>? on_complete);

    /// <summary>Hands over the goods. The caller has seen to the payment.</summary>
    void Fulfill();
}
