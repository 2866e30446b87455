using KeepTheLamp.Desktop;

var options = Options.Read(args);
if (options == null) return 2;
if (options.DataFolder != null) App.DataFolder = options.DataFolder;

using var log = new LogFile(Path.Combine(App.DataFolder, "log.txt"));
try
{
    using var window = new GameWindow();
    using var sound = new SoundOutput();
    new Run(window, sound, options).UntilThePlayerLeaves();
    return 0;
}
catch (Exception fault)
{
    log.WriteCrash(fault);
    GameWindow.ShowFault(fault is FormatException or PlatformNotSupportedException
        ? fault.Message
        : $"The game had to stop. What happened is written in {log.Path}");
    return 1;
}
