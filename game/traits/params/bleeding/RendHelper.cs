/*
 * Takes its chance, duration and damage shares unchanged from BleederHelper.
 */
namespace Vostle;

public sealed class RendHelper : BleederHelper;
