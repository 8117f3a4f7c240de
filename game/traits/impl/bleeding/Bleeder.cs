namespace Vostle;

/// <summary>Makes whom its owner strikes bleed: by chance, unless a trait has a condition of its own.</summary>
public abstract class Bleeder<H> : TraitImpl where H : BleederHelper
{
    /// <summary>Of the struck monster, the hit, and whether it was critical.</summary>
    public Func<CharacterInstance, Damage, bool, bool> condition;
    /// <summary>Hears of every drop of blood.</summary>
    public Action<Damage>? on_stab;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        condition = (_, _, _) => Roll(GetHelper<H>().GetBleedChance(instance));
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (take_dmg_res is not { did_avoid: false }) return;
        var (helper, dealer) = (GetHelper<H>(), Body);
        foreach (var target in targets)
        {
            if (!condition(target, damage, is_critical)) return;
            NoteProc();
            if (world.GetWorldCharacter(target.id) is { } victim) victim.AddEffect(helper.MakeWound(instance, victim, dealer, on_stab), dealer);
        }
    }
}
