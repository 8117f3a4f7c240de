/*
 * Passes the arguments to Baker and makes its result the exit code.
 */
using Assets;

return Baker.Run(args);
