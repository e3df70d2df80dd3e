/*
 * Draws a round, spiked fish as the housing, with a fin at the side and a teal barrel. The spikes
 * are painted before the body, which hides their inner ends, and the pale belly goes on before the
 * eyes and the mouth.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, ink, mouth, pair, piece, rays } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { clipped, down, eye, line, oval, smooth } from '#art/draw';

const skin = '#ffc52c';
/**
 * The outline is kept apart because it serves twice, as the filled body and as the clip for the
 * belly. The belly oval reaches from y = 22 to 74 while the body ends at 50, so the clip cuts off
 * the rest.
 */
const body = smooth('0,-34 26,-28 44,-8 46,14 36,36 16,48 0,50 -16,48 -36,36 -46,14 -44,-8 -26,-28');

/** A blown-up pufferfish. */
export default cannon({
  light: shots[3].light,
  muzzle: 108,
  side:
    piece(smooth('30,-2 58,-14 78,-8 72,6 78,20 60,26 34,22'), bulge('#ff8a2a')) +
    line('M46 2L66 -4M48 10L68 8M46 17L64 19', '#a83a06a0', 2.8),
  barrel: column('18,-86 18,-86 22,-40 28,4 28,4 0,14', '#2fb8b0') + band(-58, 23, 9, '#ff8a2a') + mouth(-108, 28),
  housing:
    piece(rays(8, 15, 42, 61), '#fff0b0', 2.6) +
    piece(body, bulge(skin)) +
    clipped(body, oval(0, 48, 40, 26, down('#ffffff', '#fff0d0'))) +
    pair(eye(19, 0, 11) + oval(33, 18, 6, 4, '#ff7a4a90')) +
    oval(0, 22, 9, 8, ink) +
    oval(0, 22, 6, 5, '#c2304a') +
    pair(oval(15, -20, 4, 3, '#e07a1a') + oval(29, -14, 3, 2.4, '#e07a1a')),
});
