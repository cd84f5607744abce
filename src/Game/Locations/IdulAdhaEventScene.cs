/*
 * Gives FeastScene the Eid al-Adha picture to mark in the gallery.
 */
namespace CoreGame.Locations;

public sealed class IdulAdhaEventScene() : FeastScene(CGenum.EidAdha);
