/*
 * Adds nothing to TraitImpl, so all its behaviour is inherited.
 */
namespace Vostle;

public sealed class Addict : TraitImpl;
