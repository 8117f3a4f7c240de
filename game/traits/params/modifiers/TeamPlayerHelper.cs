/*
 * Inherits its values and description from TraitInstanceHelper without any change.
 */
namespace Vostle;

public sealed class TeamPlayerHelper : TraitInstanceHelper;
