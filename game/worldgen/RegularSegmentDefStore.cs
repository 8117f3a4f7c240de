namespace Vostle;

public sealed class RegularSegmentDefStore() : WorldSegmentDefStore(
[
    // How many maps each run of a land has: forest, city, swamp, underworld.
    RegularDimension.Of([4,  6,  4],  [3, 10, 5],  [4, 11, 6],  [5, 14, 15]),
    RegularDimension.Of([7,  9,  8],  [4, 14, 8],  [5, 14, 9],  [5, 14, 15]),
    RegularDimension.Of([10, 13, 10], [7, 16, 11], [7, 16, 12], [5, 14, 16]),
]);
