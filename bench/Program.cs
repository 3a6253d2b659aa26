/*
 * Chooses between the reports that have their own command and the measured runs, which are found
 * by reflection. A report's name must come first, and takes all later arguments as its options.
 * Otherwise each argument names a run; window runs go first, then the classes are measured in this
 * process.
 */
using Convoy.Bench;

// dotnet run -c Release --project bench [-- NAME ...]      no name measures every run
var runs = typeof(IMeasuredRun).Assembly.GetTypes()
    .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(IMeasuredRun)))
    .OrderBy(type => type.Name, StringComparer.Ordinal).ToList();

if (args is [nameof(Ladder), .. var options]) return Ladder.Print(options);
if (args is [nameof(Campaign), .. var choices]) return Campaign.Print(choices);
if (args is [nameof(Month), .. var seeds]) return Month.Print(seeds);
if (args is [nameof(Worth), .. var trials]) return Worth.Print(trials);
if (args is [nameof(Stress), .. var stress]) return Stress.Run(stress);

// All names are checked before anything runs, so a typing error doesn't surface after minutes of
// measuring.
foreach (string name in args)
{
    if (WindowRuns.Options.ContainsKey(name) || runs.Exists(type => type.Name == name)) continue;
    var names = WindowRuns.Options.Keys.Concat(runs.Select(type => type.Name));
    Console.Error.WriteLine($"no run is called '{name}'; there are: {string.Join(", ", names)}");
    return 1;
}

foreach (string name in WindowRuns.Options.Keys)
    if ((args.Length == 0 || args.Contains(name)) && !WindowRuns.Measure(name)) return 1;
// With only window runs named, no class is measured.
if (args.Length > 0 && args.All(WindowRuns.Options.ContainsKey)) return 0;

StaticState.Track(typeof(XTools).Assembly);
ComponentTypes.Register(typeof(XTools).Assembly);
Console.WriteLine($"{"",-20} {"mean ms",9} {"worst ms",9} {"bytes a step",12}");
foreach (var type in runs)
    if (args.Length == 0 || args.Contains(type.Name))
        Console.WriteLine($"{type.Name,-20} {Measure.Run((IMeasuredRun)Activator.CreateInstance(type)!)}");
return 0;
