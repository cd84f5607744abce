using System.Reflection;

namespace CoreGame;

/// Says by which names a lesson is started.
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class LessonAttribute(tutorialEnum name) : Attribute
{
    public tutorialEnum Name => name;

    /// All classes of a kind that have a name.
    public static Dictionary<tutorialEnum, Type> Find<T>() => typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)))
        .SelectMany(type => type.GetCustomAttributes<LessonAttribute>(), (type, lesson) => (lesson.Name, type)).ToDictionary();
}
