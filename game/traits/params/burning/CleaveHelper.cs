/*
 * Uses the bleed figures of BleederHelper without changing any.
 */
namespace Vostle;

public sealed class CleaveHelper : BleederHelper;
