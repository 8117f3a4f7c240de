/*
 * Stands aligned with its tile and plays the idle animation until an enemy in the next tile makes
 * the party attack; Leave stops the animation.
 */
namespace Vostle;

public sealed class IdleState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    public override bool Enter(StateModel? source)
    {
        character_view.StopMoving(false);
        character_view.AlignWithTile();
        character_view.PlayIdle();
        return true;
    }

    public override void Leave(StateModel dest) => character_view.StopIdle(true);

    public override void Step(float dt) => AttackNext();
}
