using Engine;

namespace Vostle;

/// <summary>An empty column of the party screen.</summary>
public sealed class FillablePartyMembersListItem : Component
{
    public QVButton button;
}
