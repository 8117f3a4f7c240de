namespace Vostle;

public sealed class StaffBash : TraitImpl;
