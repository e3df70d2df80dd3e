/*
 * Draws a row of three gold-rimmed hexagons that shrink towards the tip, and repeats it through
 * `spread`.
 */
import { bulge, gold, piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { polygon } from '#art/draw';

/**
 * 0.87 is about the sine of 60 degrees, so r 20 gives corners at y -17.4 and 17.4.
 */
const hexagon = (x: number, r: number) =>
  polygon(`${x + r},0 ${x + r / 2},${-r * 0.87} ${x - r / 2},${-r * 0.87} ${x - r},0 ${x - r / 2},${r * 0.87} ${x + r / 2},${r * 0.87}`);
const plate = (x: number, r: number) => piece(hexagon(x, r), bulge(gold), 2.8) + piece(hexagon(x, r * 0.7), bulge('#2f8a8a'), 1.6);

/** Plates of a tortoise's shell. */
export default spread(6, plate(126, 20) + plate(92, 24) + plate(52, 27), boss('#6affd8', '#2f6a72'), { from: 68, last: 0.66 });
