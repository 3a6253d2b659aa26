using Convoy.Bench;

// dotnet run -c Release --project bench [-- NAME ...]      no name measures every run
var runs = typeof(IMeasuredRun).Assembly.GetTypes()
    .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(IMeasuredRun)))
    .OrderBy(type => type.Name, StringComparer.Ordinal).ToList();

foreach (string name in args)
{
    if (name == nameof(Lobby) || runs.Exists(type => type.Name == name)) continue;
    Console.Error.WriteLine($"no run is called '{name}'; there are: {nameof(Lobby)}, {string.Join(", ", runs.Select(type => type.Name))}");
    return 1;
}

if ((args.Length == 0 || args.Contains(nameof(Lobby))) && !Lobby.Measure()) return 1;
if (args is [nameof(Lobby)]) return 0;

StaticState.Track(typeof(XTools).Assembly);
ComponentTypes.Register(typeof(XTools).Assembly);
Console.WriteLine($"{"",-20} {"mean ms",9} {"worst ms",9} {"bytes a step",12}");
foreach (var type in runs)
    if (args.Length == 0 || args.Contains(type.Name))
        Console.WriteLine($"{type.Name,-20} {Measure.Run((IMeasuredRun)Activator.CreateInstance(type)!)}");
return 0;
