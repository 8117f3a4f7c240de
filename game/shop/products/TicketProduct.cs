using System.Globalization;

namespace Vostle;

public sealed class TicketProduct(string id, string category, int quantity) : BaseProduct(id, category)
{
    public int Quantity { get; } = quantity;

    public string GetTitle() => Quantity.ToString(CultureInfo.InvariantCulture);

    public override void Fulfill() => Profile.AddTickets(Quantity, SourcesAndSinks.IAP);
}
