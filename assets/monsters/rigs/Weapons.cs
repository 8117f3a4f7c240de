/*
 * Holds item drawings as text, one character per cell, which callers pass to Clay.Grid with a
 * position and materials.
 */
namespace Assets;

/// <summary>Grids that several monsters hold.</summary>
public static class Weapons
{
    /// <summary>
    /// The indentation of the closing quotes is stripped from each row, so shift the rows and the
    /// quotes together.
    /// </summary>
    public const string Sword = """
        ..........44
        .........453
        ........453.
        .......453..
        ......453...
        .....453....
        .e..453.....
        .ee453......
        ..ede.......
        ..cedd......
        .c...d......
        b...........
        """;

    public const string Staff = """
        .244.
        24553
        24543
        .332.
        .eeb.
        ..d..
        ..d..
        ..c..
        ..d..
        ..d..
        ..c..
        ..d..
        ..d..
        ..c..
        ..d..
        ..d..
        ..c..
        ..d..
        ..d..
        ..c..
        ..c..
        """;
}
