using System.Globalization;
using KeepTheLamp.Tests.State.Saving;

// The test runner starts the tests, not this. Tests that kill a process start this program as their victim.
if (args is [nameof(SavingProcess), var folder, var times]) SavingProcess.Run(folder, int.Parse(times, CultureInfo.InvariantCulture));
if (args is [nameof(TradeKills)]) TradeKills.Trade();
