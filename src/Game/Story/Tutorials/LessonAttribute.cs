using System.Reflection;

namespace CoreGame;

/// <summary>Says by which names a lesson is started.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class LessonAttribute(tutorialEnum name) : Attribute
{
    public tutorialEnum Name => name;

    /// <summary>All classes of a kind that have a name.</summary>
    public static Dictionary<tutorialEnum, Type> Find<T>() => typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)))
        .SelectMany(type => type.GetCustomAttributes<LessonAttribute>(), (type, lesson) => (lesson.Name, type)).ToDictionary();
}
