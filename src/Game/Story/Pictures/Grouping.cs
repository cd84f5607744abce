namespace CoreGame;

/// <summary>Decides where people stand in a picture, so that nobody hides another's face.</summary>
internal sealed class Grouping
{
    private const float Face = 80, Shoulder = 150, Held = 190, Nodding = 30;
    private const int Rounds = 24;
    private readonly Person[] people;
    private readonly float edge;

    public Grouping(ScenePicture picture, float width, float scale)
    {
        edge = width / 2;
        people = [.. picture.Figures.OrderBy(figure => figure.X).Select(figure => new Person(figure, width, scale))];
        if (people.Length == 0) return;
        // People who are meant to stand half outside the picture stay there
        var (left, right) = (Math.Min(-edge, people[0].Left), Math.Max(edge, people[^1].Right));
        for (var round = 0; round < Rounds; round++)
            foreach (var (a, b) in people.Zip(people.Skip(1))) Part(a, b);
        var shift = Math.Max(0, left - people[0].Left) - Math.Max(0, people[^1].Right - right);
        foreach (var person in people) person.X += shift;
    }

    /// <summary>The figures in the order in which they are drawn. Those with a child on the arm come last, so that nobody hides the
    /// child.</summary>
    public IEnumerable<PictureFigure> FromBehind => people.Select(person => person.Figure).OrderBy(figure => figure.Holds != "");

    public float PlaceOf(PictureFigure figure) => Array.Find(people, person => person.Figure == figure)!.X;

    /// <summary>The widest gap between people, where things can lie.</summary>
    public (float Middle, float Width) Gap
    {
        get
        {
            float[] ends = [-edge, .. people.SelectMany(person => person.Sides), edge];
            var (left, right) = ends.Chunk(2).Select(gap => (gap[0], gap[1])).MaxBy(gap => gap.Item2 - gap.Item1);
            return ((left + right) / 2, right - left);
        }
    }

    /// <summary>Moves two neighbours apart. Hair and hats may touch, but not cover a face.</summary>
    private static void Part(Person a, Person b)
    {
        var missing = Math.Max(a.Right + b.Face - b.X, a.Face + a.X - b.Left);
        if (missing <= 0) return;
        a.X -= missing / 2;
        b.X += missing / 2;
    }

    private sealed class Person
    {
        private readonly float toLeft, toRight, shoulder;

        public Person(PictureFigure figure, float width, float scale)
        {
            (Figure, X) = (figure, (figure.X - 0.5f) * width);
            if (PictureCast.LookOf(figure.Who) is not { Length: > 0 } look) return;
            scale *= figure.Size;
            var head = PortraitArt.Head(look, expressionOption.Normal).Bounds;
            (toLeft, toRight) = (-head.Left * scale, head.Right * scale);
            if (figure.Holds != "") (toLeft, toRight) = figure.Turned == Direction.left ? (Held * scale, toRight) : (toLeft, Held * scale);
            if (figure.Asleep) (toLeft, toRight) = (toLeft + Nodding * scale, toRight + Nodding * scale);
            (Face, shoulder) = (Grouping.Face * scale, Grouping.Shoulder * scale);
        }

        public PictureFigure Figure { get; }
        public float X { get; set; }
        public float Left => X - toLeft;
        public float Right => X + toRight;
        public float Face { get; }
        /// <summary>The left and the right end of the person, with shoulders, hair and a child on the arm.</summary>
        public float[] Sides => [X - Math.Max(shoulder, toLeft), X + Math.Max(shoulder, toRight)];
    }
}
