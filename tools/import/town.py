#!/usr/bin/env python3
"""Brings the town's life into assets: residents and their weeks, pets and where they roam, opening hours and jobs.

Usage: tools/import/town.py FOLDER

FOLDER holds residents.json, scenes.json, hours.json and jobs.json.
"""
from content import folders, read, write

# The family's weeks. The wife's is added to that of every woman who can be married.
FAMILY = [
    {"who": "wife", "week": [
        "isMarried Mon-Sun morning,night,midnight: inside_rumah wife",
        "isMarried Sat-Sun day,afternoon: inside_rumah wife",
        "isInBusiness Mon-Fri day,afternoon: inside_rumah wife",
        "isInBusiness Mon-Fri day,afternoon: inside_rumah_secondFloor wifeAtWork",
        "isMarried Mon-Sun any: bojongLima_rumahOrangtua stand4",
        "isMarried Mon-Sun any: bojongLima_outdoorKiri stand4",
        "isMarried Mon-Sun any: bojongLima_outdoorAtas stand4",
        "isMarried Mon-Sun any: bojongLima_outdoorKanan stand4",
        "isMarried Mon-Sun any: outdoor_kampus stand4",
        "isMarried Mon-Sun any: outdoor_downtown stand7"]},
    {"who": "Toddler", "week": [
        "Mon-Sun any: inside_rumah child",
        "Mon-Sun any: bojongLima_rumahOrangtua childSpawnPoint",
        "Mon-Sun any: outdoor_kampus childSpawnPoint",
        "Mon-Sun any: outdoor_downtown childSpawnPoint"]},
    *({"who": stage, "week": [
        "Mon-Fri morning,day: inside_kelasSD pupil",
        "Mon-Sun morning,day,night: inside_rumah child",
        "Mon-Sun afternoon,midnight: inside_rumah_secondFloor childAtHome"]} for stage in ("Small", "Big")),
]
# They work somewhere, but no shop waits for them.
NO_COUNTER = {"BangTigor", "KakSeno", "Nissa", "Imas"}
OWN_LINES = {
    "Milah": ["isMarried Mon-Sun any: inside_warungMilah clerk"],
    "Joko": [f"isInSpecialMoment Mon-Sun night,midnight: {scene} {place}" for scene, place in (
        ("area01", "stand2"), ("area02", "stand2"), ("area03", "stand1"), ("area04", "stand6"), ("area06", "stand10"))],
}


def main():
    [folder] = folders(__doc__)
    people = read(folder / "residents.json")
    residents = people["residents"]
    write("people/residents.json", [resident(r) for r in residents], own_line=("job", "hobby"))
    write("people/pets.json", [{"alias": p["name"], "petType": p["size"], "originalPetName": [p["display"]]} for p in people["pets"]])
    write("people/weeks.json", [week(r["alias"], r["authored"]) for r in residents] + FAMILY, rows="week")
    write("people/petPlaces.json", list(pet_places(read(folder / "scenes.json")["scenes"])))
    write("town/hours.json", [hours(h) for h in read(folder / "hours.json")["hours"] if not always_open(h)])
    write("town/jobs.json", [job(j) for j in read(folder / "jobs.json")["jobs"]])


def resident(source):
    """Job and hobby come as English notes, for a writer to shorten and translate."""
    given, authored = source["given"], source["authored"]
    facts = {"alias": source["alias"], "birthDate": authored["birthday"]}
    if given.get("workplace") and source["alias"] not in NO_COUNTER:
        facts["workplace"] = given["workplace"]
    if given.get("marriageable"):
        facts["isWifeCandidate"] = True
    texts = {"name": "name", "completeName": "fullName", "job": "job", "hobby": "hobby"}
    return facts | {field: [authored[key]] for field, key in texts.items()}


def week(alias, authored):
    def with_place(line):
        when, scene = line.split(": ")
        return f"{when}: {scene} {authored['places'][scene]}"

    return {"who": alias, "week": [with_place(line) for line in authored["routine"]] + OWN_LINES.get(alias, [])}


def pet_places(scenes):
    for scene in scenes:
        names = [point["name"] for point in scene["points"]]
        anybody = [name for name in names if name.startswith("pet") and name[3:].isdigit()]
        if anybody:
            yield {"scene": scene["name"], "points": anybody}
        if "rusa01" in names:
            yield {"scene": scene["name"], "pet": "rusa01", "points": ["rusa01"]}


def always_open(h):
    """A place without a record never closes."""
    return (h["openingHour"], h["closingHour"]) == (6, 26) and not h["notOpenOnDay"] and h["name"] != "general"


def hours(h):
    days = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"]
    closed = {"closed": [days[day] for day in h["notOpenOnDay"]]} if h["notOpenOnDay"] else {}
    return {"name": h["name"], "opens": f"{h['openingHour']}:{h['openingMinute']:02}",
            "closes": f"{h['closingHour']}:{h['closingMinute']:02}"} | closed


def job(j):
    facts = {"jobName": j["jobName"], "paymentPerHour": j["paymentPerHour"], "starts": f"{j['hourStart']}:{j['minuteStart']:02}",
             "ends": f"{j['hourEnd']}:{j['minuteEnd']:02}", "board": j["list"]}
    for need in ("intelligenceRequirement", "communicationRequirement", "physicalRequirement"):
        if j[need]:
            facts[need] = j[need]
    if j["costumeRequirement"] != "normal":
        facts["costumeRequirement"] = j["costumeRequirement"]
    if j["jobRequirement"]:
        facts["jobRequirement"] = j["jobRequirement"]
    if j["courseRequirement"] != ["none"]:
        facts |= {"courseRequirement": j["courseRequirement"], "courseLevelRequirement": j["courseLevelRequirement"]}
    return facts


if __name__ == "__main__":
    main()
