namespace KeepTheLamp.Engine;

// For components on a collider's object, or on the object of its body. They are told after the fixed step in which it
// happened, so they may change, move and destroy whatever they like.

public interface ICollisionEnter
{
    /// <summary>One of the two has stopped the other.</summary>
    void OnCollisionEnter(Collider other);
}

public interface ITriggerEnter
{
    /// <summary>The two have begun to overlap, and one of them is a trigger.</summary>
    void OnTriggerEnter(Collider other);
}

public interface ITriggerStay
{
    /// <summary>Called in each fixed step while the two overlap, beginning with the step after <see cref="ITriggerEnter"/>.</summary>
    void OnTriggerStay(Collider other);
}

public interface ITriggerExit
{
    /// <summary>The two no longer overlap, or one of them has become inactive.</summary>
    void OnTriggerExit(Collider other);
}
