#!/usr/bin/env python3
"""Brings the interface drawings and the palette into assets/art.

Usage: tools/import/ui.py FOLDER

FOLDER holds palette.json and samples/. What assets/art already has stays as its artists left it.
"""
from content import copy_new, folders


def main():
    [art] = folders(__doc__)
    copy_new(art, "palette.json", "art")
    copy_new(art / "samples" / "icons", "*.svg", "art/ui")


if __name__ == "__main__":
    main()
