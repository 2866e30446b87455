namespace KeepTheLamp;

/// <summary>How a task stands, in the server's numbers. It may send others.</summary>
public enum TaskState { UnderWay = 2, Done = 3, Paid = 4 }
