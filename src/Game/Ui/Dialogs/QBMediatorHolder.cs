namespace KeepTheLamp;

public sealed class QBMediatorHolder
{
    private readonly List<QBMediatorBasic> mAllSubMediatorList = [];

    public void Registor(QBMediatorBasic mediator)
    {
        mAllSubMediatorList.Add(mediator);
        mediator.RegisterEvent();
    }

    public void ReRegistorAllEvent()
    {
        foreach (var mediator in mAllSubMediatorList) mediator.RegisterEvent();
    }
}
