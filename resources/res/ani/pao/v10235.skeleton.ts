/*
 * Draws a cannon from two glass bulbs that share one outline: housing takes it as listed, while
 * barrel uses only the copy flipped by y to -60 - y. Aura and side need both halves in one part,
 * so they go through both instead.
 */
import { cannon } from '#art/cannons/cannon';
import { knob } from '#art/cannons/inked';
import { bulge, cog, gold, ink, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { tumble } from '#art/cannons/ways';
import { across, bentDrawing, glow, line, oval, shape, smooth } from '#art/draw';

/**
 * Fills both bulbs, so upper and lower glass match.
 */
const glass = across('#7ac8ff', '#ffffff 28%', '#c8f0ff 50%', '#5a9af0');
const sand = across('#e88a1f', '#ffe27a 35%', '#e88a1f');
/** The drawing and its mirror image below. */
const both = (drawing: string) => drawing + bentDrawing(drawing, ([x, y]) => [x, -60 - y]);
/**
 * The dark oval covers the middle of the coloured knob, and both callers then add a smaller one,
 * 28 by 5.4, inside its 31 by 7.6.
 */
const disc = (y: number, colour: string) => knob(0, y, 41.6, 11.6, round(colour)) + oval(0, y, 31, 7.6, ink);
/**
 * The flip maps y -30 to itself, so the neck at '0,-30' stays put and the base at 40 lands on
 * -100. Moving the neck would pull the two bulbs apart or push them into each other.
 */
const bulb = smooth('0,-30 6,-26 12,-14 31,4 33,26 28,40 28,40 -28,40 -28,40 -33,26 -31,4 -12,-14 -6,-26');

/** An hourglass. */
export default cannon({
  light: shots[10235].light,
  muzzle: 114,
  lift: 50,
  way: tumble,
  aura: both(pair(piece('M34 -32L46 -32L42 46L32 46Z', round(gold)))),
  side: both(piece(cog(58, -30, 25, 9), bulge('#b07af0'))) + knob(58, -30, 7.4, 7.4, gold),
  barrel:
    bentDrawing(piece(bulb, glass) + shape(smooth('-20,6 0,10 20,6 12,-10 4,-24 -4,-24 -12,-10'), sand), ([x, y]) => [x, -60 - y]) +
    disc(-112, gold) +
    oval(0, -111, 28, 5.4, glow('#ffffff', '#b08aff')),
  housing:
    piece(bulb, glass) +
    shape(smooth('0,8 14,20 28,38 -28,38 -14,20'), sand) +
    line('M0 -26L0 10', '#ffc23c', 3.4) +
    line('M-22 14Q-25 22 -22 32', '#ffffffd0', 4) +
    disc(50, gold) +
    oval(0, 50, 28, 5.4, '#7a4ad0'),
});
