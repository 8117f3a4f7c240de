namespace Vostle;

/// <summary>The trait of this monster has fired.</summary>
public sealed record TraitProcMessage(TraitID trait_id, long character_id);

public sealed record TraitCounterMessage(TraitID trait_id, long character_id, int counter);
