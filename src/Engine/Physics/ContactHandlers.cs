namespace KeepTheLamp.Engine;

// For components on a collider's object, or on the object of its body. They are told after the fixed step in which it
// happened, so they may change, move and destroy whatever they like.

public interface ICollisionEnter
{
    /// <summary>Something has stopped it, or the other way round.</summary>
    void OnCollisionEnter(Collider other);
}

public interface ITriggerEnter
{
    /// <summary>One of the two is a trigger.</summary>
    void OnTriggerEnter(Collider other);
}

public interface ITriggerStay
{
    /// <summary>In each fixed step, beginning with the one after it entered.</summary>
    void OnTriggerStay(Collider other);
}

public interface ITriggerExit
{
    /// <summary>Also when the other one is no longer active.</summary>
    void OnTriggerExit(Collider other);
}
