/*
 * Assembles a cannon from drawings joined as strings, with a light value read from the shots entry
 * for 10232 while the module loads, so that entry has to exist by then. The housing is layered
 * from back to front: the iron body, the glowing arch, the flames, and last the three bars, which
 * must follow the flames to stay in front of them.
 */
import { cannon } from '#art/cannons/cannon';
import { rod } from '#art/cannons/inked';
import { band, bulge, gold, ink, mouth, pair, piece, rays } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { dots, down, edge, glow, line, outlined, polygon, shape, slant, smooth } from '#art/draw';

/**
 * Goes to bulge, to the barrel band and into two gradients as their last stop, so it has to stay a
 * plain colour and not the result of a shading helper.
 */
const iron = '#52587a';

/** A smith's furnace with two hammers, which strike with every shot. */
export default cannon({
  light: shots[10232].light,
  muzzle: 110,
  way: snap,
  flash: rays(0, 12, 16, 54, 34),
  aura: pair(piece(smooth('10,40 30,44 58,56 62,72 62,72 20,72 6,60'), bulge(iron))),
  side:
    rod('M18 36L64 -30', '#c8813a', 8.6) +
    line('M22 27L58 -24', '#ffd89a', 2.6) +
    piece(polygon('44,-52 56,-62 96,-34 98,-20 86,-14 46,-42'), slant('#dfe8ff', '#8a9ac4 45%', iron)) +
    piece(polygon('64,-58 74,-51 62,-31 52,-38'), gold, 2.4),
  barrel:
    piece(polygon('-20,-88 20,-88 30,4 0,14 -30,4'), down('#fff6a0', '#ff9a1f 25%', '#e2381a 50%', iron)) +
    edge(polygon('-20,-88 20,-88 30,4 0,14 -30,4'), 'above', 4, '#ffffff90') +
    band(-44, 27, 10, iron) +
    mouth(-110, 29, '#ff7a2a', '#fff07a'),
  housing:
    piece(smooth('-34,-30 0,-36 34,-30 46,0 44,30 30,48 -30,48 -44,30 -46,0'), bulge(iron)) +
    dots('-30,-20 0,-26 30,-20 -37,6 37,6', '#c8d4f0', 6) +
    outlined('M-28 36L-28 14Q0 -22 28 14L28 36Z', glow('#ffffff', '#ffe23c 35%', '#ff6a1a 80%'), ink, 4) +
    shape(smooth('-22,36 -18,20 -10,28 -4,10 4,26 12,16 20,36'), '#fff6b0') +
    line('M-14 10L-14 36M0 0L0 36M14 10L14 36', ink, 4.6),
});
