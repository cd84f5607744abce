/*
 * Gives FeastScene the Eid al-Fitr picture to mark in the gallery.
 */
namespace CoreGame.Locations;

public sealed class EidFitrEventScene() : FeastScene(CGenum.EidFitri);
