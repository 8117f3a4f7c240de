namespace Vostle;

public enum AlertType
{
    NONE         = -1,
    NOTIFICATION = 0,
    UPGRADE      = 1,
}
