/*
 * Adds no numbers or text to those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class ArcaneKnowledgeHelper : TraitInstanceHelper;
