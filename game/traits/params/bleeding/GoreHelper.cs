/*
 * Bleeds with the defaults of BleederHelper, overriding none of them.
 */
namespace Vostle;

public sealed class GoreHelper : BleederHelper;
