/*
 * Alters nothing in TraitInstanceHelper and sets no numbers here.
 */
namespace Vostle;

public sealed class RepurposeHelper : TraitInstanceHelper;
