namespace KeepTheLamp;

public sealed class QBMediatorHolder
{
    private readonly List<QBMediatorBasic> mediators = [];

    public void Registor(QBMediatorBasic mediator)
    {
        mediators.Add(mediator);
        mediator.RegisterEvent();
    }

    public void ReRegistorAllEvent()
    {
        foreach (var mediator in mediators) mediator.RegisterEvent();
    }
}
