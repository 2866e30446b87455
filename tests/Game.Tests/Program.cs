using System.Globalization;
using KeepTheLamp.Tests.State.Saving;

// The tests are started by their runner. Those that need a process to kill start this one.
if (args is [nameof(SavingProcess), var folder, var times]) SavingProcess.Run(folder, int.Parse(times, CultureInfo.InvariantCulture));
if (args is [nameof(TradeKills)]) TradeKills.Trade();
