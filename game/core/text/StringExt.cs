/*
 * Cuts strings to maxLength UTF-16 units; null and shorter ones come back unchanged.
 */
namespace Vostle;

public static class StringExt
{
    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(value))]
    public static string? Truncate(this string? value, int maxLength) => value is null || value.Length <= maxLength ? value : value[..maxLength];
}
