using System.Globalization;

namespace Vostle;

public static partial class QV
{
    /// <summary>Joins things as a sentence does.</summary>
    public class ListFormatter(string two_fmt, string start_fmt, string middle_fmt, string end_fmt)
    {
        public string Format(List<string> things) => things.Count switch
        {
            0 => "",
            1 => things[0],
            2 => Join(two_fmt, things[0], things[1]),
            3 => Join(end_fmt, Join(start_fmt, things[0], things[1]), things[2]),
            _ => Join(end_fmt, Join(start_fmt, things[0], RecursiveMidFormatter(things.Skip(1).SkipLast(1))), things[^1]),
        };

        public string RecursiveMidFormatter(IEnumerable<string> remaining_els)
        {
            var rest = remaining_els.Skip(1);
            return rest.Any() ? Join(middle_fmt, remaining_els.First(), RecursiveMidFormatter(rest)) : remaining_els.First();
        }

        private static string Join(string format, string a, string b) => string.Format(CultureInfo.InvariantCulture, format, a, b);
    }

    public sealed class ENListFormatter() : ListFormatter("{0} and {1}", "{0}, {1}", "{0}, {1}", "{0}, and {1}");
    public sealed class ZHListFormatter() : ListFormatter("{0}和{1}", "{0}、{1}", "{0}、{1}", "{0}和{1}");
    public sealed class RUListFormatter() : ListFormatter("{0} и {1}", "{0}, {1}", "{0}, {1}", "{0} и {1}");
    public sealed class PTBRListFormatter() : ListFormatter("{0} e {1}", "{0}, {1}", "{0}, {1}", "{0} e {1}");
}
