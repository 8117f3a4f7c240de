namespace Vostle;

public enum DialogueCharacter
{
    NONE     = 0,
    DARKNESS = 1,
}

public enum DialogueExpression
{
    NORMAL   = 0,
    HAPPY    = 1,
    UNMASKED = 2,
    NONE     = 3,
}

public enum DialoguePosition
{
    TOP    = 0,
    BOTTOM = 1,
}
