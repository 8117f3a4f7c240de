namespace Vostle;

public static partial class QV
{
    public static class I18N
    {
        public static string LocalizeEnumeration(List<string> things, string lang_code)
        {
            ListFormatter formatter = lang_code switch
            {
                "zh"    => new ZHListFormatter(),
                "ru"    => new RUListFormatter(),
                "pt-BR" => new PTBRListFormatter(),
                _       => new ENListFormatter(),
            };
            return formatter.Format(things);
        }
    }
}
