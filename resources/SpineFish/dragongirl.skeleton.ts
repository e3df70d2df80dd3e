/*
 * Seats a palace lady in a shell on foam and animates both. Her limbs come from a shared builder,
 * fed with a recoloured dress, and lose the parts that a sitting figure has no use for. The
 * floating motion and the upright poses are shared too, so each must be trimmed or extended to
 * match the bones that remain here.
 */
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { floats } from '#art/skeletons/palace/gestures';
import { limbsOf } from '#art/skeletons/palace/lady';
import { foam, shellBack, shellFront } from '#art/skeletons/palace/riding';
import { wardrobe } from '#art/skeletons/palace/wardrobe';
import { upright } from '#art/skeletons/upright';

/**
 * Starts from a wardrobe entry; the colours below it replace that entry's own, so they must stay
 * after the spread.
 */
const dress = {
  ...wardrobe[1],
  robe: ['#fff2c0', '#ffab3e', '#c8501a'],
  lining: ['#ffffff', '#ffe6d8', '#f0a090'],
  trim: '#ff6a7a',
  scarf: ['#e0fff8', '#5fe0d0', '#1a86a0'],
  hair: ['#ffffff', '#bfe0ff', '#6a86d8'],
  iris: ['#a82a5a', '#ff6a9a 60%', '#ffd0c0'],
  jewel: ['#5ff0ff', '#1a78d0'],
} as const;
// The dragon girl sits, so the parts of a long skirt are left out. She doesn't use magic either, so its parts are left out, too.
const { root, place, whole, skirt, tail, whirl, splash, ...rest } = limbsOf(dress);

/**
 * The shell's back at depth -20 and its front at 20 enclose the girl, with the foam just behind
 * the front. The scarves are respread after the limbs to change their place and size while they
 * keep the rest of their settings.
 */
const parts = figure({
  root: { at: [0, -54] },
  place: { on: 'root', at: [0, -54] },
  shell: { on: 'place', at: [0, 50], picture: cut(shellBack), depth: -20 },
  whole: { on: 'place', at: [0, 0] },
  ...rest,
  scarf: { ...rest.scarf, at: [18, -60], scale: 0.8 },
  scarfLeft: { ...rest.scarfLeft, at: [-18, -60], scale: 0.8 },
  foam: { on: 'place', at: [0, 118], picture: cut(foam), depth: 19 },
  seat: { on: 'place', at: [0, 50], picture: cut(shellFront), depth: 20 },
});

export default creature({
  ...parts,
  beat: 2,
  swim: (duration, beats, strength) => {
    // The skirt and the tail were left out of the figure, so their motion has to go as well. The
    // entries for place and whole further down replace those of the same name from the floating
    // motion entirely; they are not merged.
    const { skirt: _, tail: __, ...bones } = floats(duration, beats, strength).bones ?? {};
    return {
      duration,
      bones: {
        ...bones,
        place: { y: wave(duration, 8 * strength, { beats }), angle: wave(duration, 2.4 * strength, { beats, lag: 0.3 }) },
        whole: { y: wave(duration, 2, { beats: beats * 2 }) },
        shell: { scaleY: wave(duration, 0.05, { beats, lag: 0.4, middle: 0.98 }) },
        foam: { scaleX: wave(duration, 0.07, { beats, middle: 1 }) },
      },
    };
  },
  // The run given here replaces the one from the upright poses. The arm is up from 0.46 to 0.72 of
  // the run, and the hand wags between 44 and 10 meanwhile. In a run of 5 that lasts from 2.3 to
  // 3.6.
  own: ({ run, ...others }) => ({
    ...upright('place')({ run, ...others }),
    // The dragon girl waves at the players.
    run: together(
      { duration: run },
      {
        bones: {
          armLeft: { angle: ease(0, 0, run * 0.4, 0, run * 0.46, -80, run * 0.72, -80, run * 0.8, 0, run, 0) },
          handLeft: {
            angle: ease(
              0,
              0,
              run * 0.4,
              0,
              run * 0.48,
              44,
              run * 0.54,
              10,
              run * 0.6,
              44,
              run * 0.66,
              10,
              run * 0.72,
              40,
              run * 0.8,
              0,
              run,
              0,
            ),
          },
        },
      },
    ),
  }),
});
