Console.WriteLine("Quellor");
