/*
 * Answers wrong options with exit code 2, --help and --list with 0, and leaves everything else to
 * a Session.
 */
using Desktop;
using Engine;
using Vostle;

var options = Options.Read(args, out string problem);
if (options == null)
{
    Console.Error.WriteLine(problem + "\n\n" + Options.Help);
    return 2;
}
if (options.IsHelp)
{
    Console.WriteLine(Options.Help);
    return 0;
}
if (options.List)
{
    foreach (var scene in SceneTest.AllIn(typeof(Game).Assembly)) Console.WriteLine(scene.Name);
    return 0;
}
return new Session(options).Run();
