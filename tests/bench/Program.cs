using Bench;
using BenchmarkDotNet.Running;

// All of them, unless some are named: --filter *Sprites*
BenchmarkSwitcher.FromAssembly(typeof(MeasuredAttribute).Assembly).Run(args.Length > 0 ? args : ["--filter", "*"]);
