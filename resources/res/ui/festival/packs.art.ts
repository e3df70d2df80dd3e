/*
 * Draws six presents that differ in colour, ribbon and motif. The box, the lid and the medal are
 * laid over the bow in that order. A motif is drawn around (0,0) and moves with the medal, whose
 * pale disc leaves it a radius of 17.
 */
import { ball, clipped, down, line, oval, place, shape } from '#art/draw';
import { glint, icon, ink, post, thing } from '#art/items';

/** A present with a bow, and a medal with a symbol for its content. */
const present = (colour: string, ribbon: string, motif: string) =>
  icon(
    thing('-3,-25 -14,-43 -30,-41 -27,-27 -12,-22', ribbon, 3.2) +
      thing('3,-25 14,-43 30,-41 27,-27 12,-22', ribbon, 3.2) +
      post('-33,-9 -33,-9 33,-9 33,-9 31,37 31,37 -31,37 -31,37', colour) +
      post('-7,-8 -7,-8 7,-8 7,-8 7,37 7,37 -7,37 -7,37', ribbon, 3) +
      post('-39,-23 -39,-23 39,-23 39,-23 39,-7 39,-7 -39,-7 -39,-7', colour) +
      post('-7,-24 -7,-24 7,-24 7,-24 7,-7 7,-7 -7,-7 -7,-7', ribbon, 3) +
      place(0, 15, oval(0, 0, 20, 20, ink) + oval(0, 0, 17, 17, ball('#ffffff', '#e4f6ff 60%', '#a8dcf8')) + motif) +
      glint(31, -19, 7),
  );

/**
 * One arm of the flake, pointing up from the middle, with two twigs at its outer end.
 */
const arm = line('M0 0L0 -13M0 -8L-4 -12M0 -8L4 -12', '#2f8ae8', 2.6);
/**
 * Six copies at steps of 60 degrees make the whole flake.
 */
const flake = [0, 60, 120, 180, 240, 300].map((angle) => place(0, 0, arm, { angle })).join('');

/**
 * The line repeats the outline of the shape and adds the inner edges, so a change to one needs the
 * same change in the other.
 */
const crystal =
  shape('M0 -14L8 -5L5 12L-5 12L-8 -5Z', down('#d8f8ff', '#4ab8ff')) +
  line('M0 -14L8 -5L5 12L-5 12L-8 -5ZM-8 -5L8 -5M0 -5L0 12', '#1f6ac8', 1.8);

/**
 * The darker disc lies 1 lower and is 1 larger, so it shows mostly as a shadow along the bottom.
 */
const snowball =
  oval(0, 1, 11, 11, '#6aa8d8') + oval(0, 0, 10, 10, ball('#ffffff', '#f2fbff 55%', '#9accf0')) + oval(-3, -4, 3, 2, '#ffffff');

/**
 * A circle with a radius of 16, made of two half arcs. It serves both as the background and as the
 * edge for clipping.
 */
const sky = 'M-16 0A16 16 0 1 1 16 0A16 16 0 1 1 -16 0Z';
/**
 * The bands and the snow reach out to 18, so without the clipping they would stick out of the
 * circle.
 */
const lights =
  shape(sky, '#1b2a6c') +
  clipped(
    sky,
    line('M-18 2Q-8 -12 0 -2T18 -8', '#4affb0', 6) +
      line('M-18 10Q-6 -2 2 6T18 1', '#b06aff', 5) +
      shape('M-18 18L-8 8L0 15L9 7L18 18Z', '#eafaff'),
  );

const penguin =
  oval(0, 1, 11, 13, '#22304e') +
  oval(0, 4, 7.4, 9, '#ffffff') +
  oval(-4, -4, 2, 2.4, '#ffffff') +
  oval(4, -4, 2, 2.4, '#ffffff') +
  oval(-4, -3.6, 1, 1.3, '#16203a') +
  oval(4, -3.6, 1, 1.3, '#16203a') +
  shape('M-3.4 -1L3.4 -1L0 3.6Z', '#ff9a2a');

/**
 * The fill and the line use the same outline and must change together. The door comes last, over
 * both.
 */
const palace =
  shape('M-13 12L-13 -2L-9 -9L-5 -2L-5 2L-4 2L-4 -7L0 -15L4 -7L4 2L5 2L5 -2L9 -9L13 -2L13 12Z', down('#e8fbff', '#5ab4f4')) +
  line('M-13 12L-13 -2L-9 -9L-5 -2L-5 2L-4 2L-4 -7L0 -15L4 -7L4 2L5 2L5 -2L9 -9L13 -2L13 12Z', '#1f6ac8', 1.8) +
  shape('M-3 12L-3 7Q0 3 3 7L3 12Z', '#1f6ac8');

/** The packs that are for sale during the winter festival, beginning with the smallest. */
export default {
  winter_pack_1: present('#4a9cf0', '#ffffff', flake),
  winter_pack_2: present('#34c0d0', '#ffe27a', crystal),
  winter_pack_3: present('#ff5a4a', '#ffffff', snowball),
  winter_pack_4: present('#8a5af0', '#7affc8', lights),
  winter_pack_5: present('#ff9a2e', '#2f5ac0', penguin),
  winter_pack_6: present('#2f62d8', '#ffd23e', palace),
};
