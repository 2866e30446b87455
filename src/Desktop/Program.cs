using System.Runtime.InteropServices;
using KeepTheLamp;
using KeepTheLamp.Desktop;
using KeepTheLamp.LocalServer;

var options = Options.Read(args);
if (options == null) return 2;
if (options.DataFolder != null) App.DataFolder = options.DataFolder;

// Before the log is opened: it belongs to the copy of the game that runs already.
using var folder = new FolderLock(App.DataFolder);
if (folder.IsHeldByAnother)
{
    App.Language = PlayerLanguage.Find();
    PackagedTexts.Speak();
    GameWindow.ShowFault(QuillBoxFacade.I18N.GetText("Start_AlreadyRunning"));
    return 1;
}

HeadStart.RepeatTheLastRun();
using var log = new LogFile(Path.Combine(App.DataFolder, "log.txt"));
try
{
    // The game saves and leaves in order when the system asks it to end.
    using var ending = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseWindow);
    using var interrupting = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseWindow);

    Connection.Open();
    var place = GameWindow.FindPlace();
    var loading = TitleLoader.Begin();
    using var window = new GameWindow(place);
    using var sound = new SoundOutput();
    loading.GetAwaiter().GetResult();
    new Run(window, sound, options).UntilThePlayerLeaves();
    return 0;
}
catch (Exception fault)
{
    log.WriteCrash(fault);
    GameWindow.ShowFault($"The game can't go on. {fault.Message}\nMore is written in {log.Path}");
    return 1;
}

static void CloseWindow(PosixSignalContext signal) => signal.Cancel = GameWindow.Close();
