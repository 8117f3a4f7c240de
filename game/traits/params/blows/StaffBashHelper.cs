/*
 * Relies wholly on TraitInstanceHelper, with no figures of its own.
 */
namespace Vostle;

public sealed class StaffBashHelper : TraitInstanceHelper;
