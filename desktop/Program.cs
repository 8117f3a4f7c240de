Console.WriteLine("Vostle");
