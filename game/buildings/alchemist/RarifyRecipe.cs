namespace Vostle;

/// <param name="num">So many monsters are used up.</param>
public sealed record RarifyRecipe(CharacterRarity input, int num, CharacterRarity output);
