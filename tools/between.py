#!/usr/bin/env python3
"""Draws the frames between the two steps of a walk and standing still.

Usage: tools/between.py

The drawings NAME-0.svg (standing), NAME-1.svg and NAME-2.svg (the two steps) in assets/art/people give NAME-01.svg and
NAME-02.svg, half-way in shape. After a change to one of them, delete these two and run it again.
"""
import math
import re
import xml.etree.ElementTree as ET
from pathlib import Path

FOLDER = Path(__file__).resolve().parents[1] / "assets" / "art" / "people"
SVG = "{http://www.w3.org/2000/svg}"
NUMBER = r"[-+]?(?:\d+\.?\d*|\.\d+)"
COUNTS = {"M": 2, "L": 2, "H": 1, "V": 1, "Q": 4, "T": 2, "C": 6, "S": 4}


def segments(path):
    """All segments as cubic curves from point to point: [x0, y0, x1, y1, x2, y2, x3, y3]; a None starts a new line."""
    found, at, start, control = [], (0, 0), (0, 0), None
    for command, arguments in re.findall(r"([A-Za-z])([^A-Za-z]*)", path):
        if command in "Zz":
            if math.dist(at, start) > .05:
                found.append([*at, *at, *start, *start])
            at = start
            found.append("Z")
            continue
        numbers = [float(n) for n in re.findall(NUMBER, arguments)]
        step = COUNTS[command]
        for i in range(0, len(numbers), step):
            n = numbers[i:i + step]
            points = [(n[0], at[1])] if command == "H" else [(at[0], n[0])] if command == "V" else list(zip(n[::2], n[1::2]))
            if command == "M" and i == 0:
                found.append("M")
                at = start = points[0]
                continue
            if command in "ST":
                points.insert(0, (2 * at[0] - control[0], 2 * at[1] - control[1]) if control else at)
            end = points[-1]
            if len(points) == 1:
                first, second = at, end
            elif len(points) == 2:
                first, second = (tuple((p + 2 * c) / 3 for p, c in zip(side, points[0])) for side in (at, end))
            else:
                first, second = points[:2]
            found.append([*at, *first, *second, *end])
            control = points[-2] if len(points) > 1 else None
            at = end
    return found


def split(curves):
    """One curve more: the longest is cut in the middle."""
    i = max((i for i, c in enumerate(curves) if len(c) == 8), key=lambda i: math.dist(curves[i][:2], curves[i][6:]))
    points = list(zip(curves[i][::2], curves[i][1::2]))
    left, right = [points[0]], [points[-1]]
    while len(points) > 1:
        points = [tuple((a + b) / 2 for a, b in zip(p, q)) for p, q in zip(points, points[1:])]
        left.append(points[0])
        right.insert(0, points[-1])
    curves[i:i + 1] = [[n for point in half for n in point] for half in (left, right)]


def number(value):
    return f"{round(value, 1) + 0:g}"


def between_paths(first, second):
    a, b = segments(first), segments(second)
    if a.count("M") != b.count("M") or a.count("M") > 1 and len(a) != len(b):
        return first
    while len(a) != len(b):
        split(a if len(a) < len(b) else b)
    text, at = "", None
    for p, q in zip(a, b):
        if "M" in (p, q):
            at = None
        elif "Z" in (p, q):
            text += "Z"
        else:
            n = [(x + y) / 2 for x, y in zip(p, q)]
            if at is None:
                text += "M" + " ".join(map(number, n[:2]))
            straight = all(math.dist(side[:2], side[2:4]) < .05 for side in ((*p[:4],), (*p[4:],), (*q[:4],), (*q[4:],)))
            text += "L" + " ".join(map(number, n[6:])) if straight else "C" + " ".join(map(number, n[2:]))
            at = n[6:]
    return text.replace(" -", "-")


def middle(element):
    """About where a shape lies, to find the same shape in the other drawing."""
    if "d" in element.attrib:
        points = [s[:2] for s in segments(element.get("d")) if len(s) == 8]
        return [sum(p[k] for p in points) / len(points) for k in (0, 1)]
    return [float(element.get("c" + k, element.get(k, 0))) for k in "xy"]


def blend(first, second):
    """Changes the first element to what lies half-way to the second."""
    for key, value in first.attrib.items():
        other = second.get(key, value)
        if key == "d":
            first.set(key, between_paths(value, other))
        elif re.fullmatch(NUMBER, value) and re.fullmatch(NUMBER, other):
            first.set(key, number((float(value) + float(other)) / 2) if key != "opacity" else value)
        elif key == "transform" and len(re.findall(NUMBER, value)) == len(re.findall(NUMBER, other)):
            others = iter(re.findall(NUMBER, other))
            first.set(key, re.sub(NUMBER, lambda n: number((float(n[0]) + float(next(others))) / 2), value))
    left = list(second)

    def distance(shape, other):
        colours = sum(shape.get(key) != other.get(key) for key in ("fill", "stroke", "stroke-dasharray"))
        return colours * 12 + math.dist(middle(shape), middle(other))

    for shape in first:
        same = [other for other in left if other.tag == shape.tag and (other.get("fill") is None) == (shape.get("fill") is None)]
        if same:
            other = min(same, key=lambda other: distance(shape, other))
            left.remove(other)
            blend(shape, other)


def main():
    ET.register_namespace("", SVG[1:-1])
    made = 0
    for standing in sorted(FOLDER.rglob("*-0.svg")):
        for step in "12":
            stepping = standing.with_name(standing.name.replace("-0.svg", f"-{step}.svg"))
            if stepping.exists():
                drawing = ET.parse(standing).getroot()
                blend(drawing, ET.parse(stepping).getroot())
                text = ET.tostring(drawing, encoding="unicode").replace(" />", "/>")
                frame = standing.with_name(standing.name.replace("-0.svg", f"-0{step}.svg"))
                if not frame.exists():
                    frame.write_text(text + "\n", encoding="utf-8")
                    made += 1
    if made:
        print(f"art/people: {made} frames")


if __name__ == "__main__":
    main()
