// The logger, the tables and the clock are shared by the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
