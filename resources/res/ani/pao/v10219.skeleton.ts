/*
 * Draws the cactus cannon with a pot as the housing and one bent arm as the side art. A flower
 * takes the place of a mouth() ring: its petals and yellow centre sit at y -108, close to the
 * muzzle value of 114, and come last in the barrel so that they cover the top of the stem. The
 * pot's rim is added after its body and before the face.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { blossom } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { bulge, piece, rays, round, star } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { down, line, smooth, tube } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Shared by the stem and the arm, which have to match where they join.
 */
const green = '#3fb44a';
/**
 * Takes path data in which one M…L pair is one spine, so a single call draws a whole group: five
 * on the arm, eight on the stem. Call it after the green shape, or the spines that start inside it
 * would be hidden.
 */
const spines = (d: string) => line(d, '#e8ffb0', 2.4);

/** A cactus in its pot, with a flower as the muzzle. */
export default cannon({
  light: shots[10219].light,
  muzzle: 114,
  way: spit,
  flash: blossom,
  side:
    piece(smooth(tube('10,14,12 44,16,12 64,0,12 66,-30,12 66,-46,8')), bulge(green)) +
    line('M22 15Q52 16 60 -2Q64 -20 64 -40', '#14702a90', 3) +
    spines('M40 2L38 -6M50 28L54 35M78 -4L86 -6M78 -24L86 -27M54 -22L47 -26') +
    piece(star(66, -52, 15), '#ff6ab0', 2.4),
  barrel:
    piece(smooth(symmetric('0,-112 18,-108 27,-88 28,-40 28,6 0,14')), round(green)) +
    line('M-10 -104L-12 0M10 -104L12 0M0 -106L0 0', '#14702a80', 3.2) +
    spines('M-27 -76L-36 -80M-28 -50L-37 -52M27 -76L36 -80M28 -50L37 -52M-5 -70L-5 -78M5 -46L5 -54M-17 -58L-17 -66M18 -66L18 -74') +
    piece(rays(-108, 8, 15, 31), down('#ffc0e0', '#ff4a9a')) +
    knob(0, -108, 9.4, 5.6, '#ffe23c'),
  housing:
    piece(smooth('-40,-8 -40,-8 -34,36 -24,46 0,50 24,46 34,36 40,-8 40,-8'), round('#e8803c')) +
    piece('M-47 -22Q0 -30 47 -22L45 0Q0 -8 -45 0Z', round('#f29a4a')) +
    eyes(14, 14, 8) +
    smile(29, 8) +
    cheeks(26, 27),
});
