using System.Globalization;
using Quellor.Engine;
using Quellor.Game.Storage;
using Quellor.SaveTorture;

// SaveTorture FOLDER KEPT: checks that the save is whole and holds at least KEPT passes, then saves until it is killed.
Log.Level = LogLevel.Warning;
Type[] purseTypes =
[
    typeof(RodBundle), typeof(ReelBundle), typeof(LureBundle), typeof(LineBundle),
    typeof(HookBundle), typeof(NetBundle), typeof(DeckBundle), typeof(MastBundle),
];
var kept = long.Parse(args[1], CultureInfo.InvariantCulture);
var saves = new ManagedBundleSystem(EasyFile.In(args[0]));
foreach (var type in purseTypes) saves.Register(type);
saves.Register(typeof(LedgerBundle));
var complete = saves.Load(13);

var purses = purseTypes.Select(type => (Purse)saves.GetBundle(type)!).ToArray();
var ledger = saves.GetBundle<LedgerBundle>()!;
var coins = purses.Sum(purse => purse.coins);
if (coins != purseTypes.Length * Purse.StartingCoins) return Fail($"a mixture of two saves: {coins} coins");
if (ledger.saves < kept) return Fail($"save {kept} was kept, but {ledger.saves} came back");
if (kept > 0 && !complete) return Fail("a record had no usable file");

while (true)
{
    for (var move = Random.Shared.Next(1, 5); move > 0; move--)
    {
        var (from, to) = (Random.Shared.GetItems(purses, 1)[0], Random.Shared.GetItems(purses, 1)[0]);
        var amount = Random.Shared.Next(1, 100);
        from.coins -= amount;
        to.coins += amount;
        from.padding = new string('~', Random.Shared.Next(20_000));
    }

    ledger.saves++;
    saves.Save();
    // Now and then a pass overtakes the one before, as a forced save does.
    if (Random.Shared.Next(3) == 0) continue;
    if (saves.Flush()) Console.WriteLine(ledger.saves);
}

static int Fail(string what)
{
    Console.Error.WriteLine("BROKEN: " + what);
    return 1;
}
