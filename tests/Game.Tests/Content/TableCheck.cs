namespace KeepTheLamp.Tests.Content;

/// <summary>Checks a family of tables. A test reports everything that it found wrong together, at its end.</summary>
public abstract class TableCheck
{
    protected Faults faults;

    [SetUp]
    public void Begin()
    {
        TestTables.Load();
        faults = new Faults();
    }

    [TearDown]
    public void Report() => faults.AssertNone();
}
