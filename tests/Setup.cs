// Engine and game are one process-wide world, so tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
