namespace KeepTheLamp.Tests.Content;

/// <summary>A family of tables that is looked over; all that a test finds wrong is reported at its end.</summary>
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
