/*
 * Opens the vault screen and passes on_back to its Init.
 */
namespace Vostle;

public partial class WorkArea
{
    public void GoToVaultScene(Action? on_back) =>
        Go<Vault>("vault", screen => screen.Init(on_back));
}
