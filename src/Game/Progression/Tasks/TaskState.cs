namespace KeepTheLamp;

/// <summary>The states of a task, with the server's numbers. The server may also send others.</summary>
public enum TaskState { UnderWay = 2, Done = 3, Paid = 4 }
