namespace Assets;

/// <summary>Eyes and mouths that several monsters share.</summary>
public static class Faces
{
    /// <summary>Looks where it walks.</summary>
    public const string Friendly = """
        WK..WK
        WK..WK
        ......
        ..DD..
        """;

    public const string Skull = """
        .KKK.KKK
        .KRK.KRK
        .KKK.KKK
        ...K.K..
        ........
        .K.K.K.K
        .K.K.K.K
        """;
}
