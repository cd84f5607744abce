Console.WriteLine("Tirovan");
