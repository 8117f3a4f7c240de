namespace Vostle;

/// <summary>How the regular world once was. Old saves name their furthest outpost by its place in here.</summary>
public sealed class RegularSegmentDefStore2() : WorldSegmentDefStore(
    RegularDimension.Of([4, 7, 8], [9, 10, 11], [12, 15, 16], [17, 21, 25]));
