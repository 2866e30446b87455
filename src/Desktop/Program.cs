Log.Received += message => Console.WriteLine(message.Text);
Log.Info("Keep the Lamp");
