namespace Vostle;

public enum LabelType
{
    FRACTION = 0,
    PERCENT  = 1,
    TIME     = 2,
}
