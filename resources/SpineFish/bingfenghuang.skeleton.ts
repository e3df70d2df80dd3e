/*
 * Builds the ice phoenix from a bone figure, a flight motion and a light burst for animation '1'.
 * The figure names the bones, and the flight finds the trains, the fan and the wings by those same
 * names, so a renamed part must change in both places. The far wings are shaded and the eye is
 * made to wink before the figure reaches the creature.
 */
import { picture } from '#art/draw';
import { sunburst } from '#art/festive';
import { creature } from '#art/skeletons/creature';
import { figure } from '#art/skeletons/figure';
import { ease, sized } from '#art/skeletons/motion';
import { flight } from '#art/skeletons/phoenix/flight';
import { body, crown, fan, head, lid, look, ribbon, wing } from '#art/skeletons/phoenix/ice';
import { serpent } from '#art/skeletons/serpent';
import { shaded, winking } from '#art/skeletons/shown';

/**
 * Shared by the ribbons and the flight, so that the motion drives as many sections as the ribbons
 * have.
 */
const sections = 9;
/**
 * Nine steps of 37 make 333, which fits within both ribbon lines, each about 353 long.
 */
const silk = { sections, step: 37, half: () => 13, on: 'whole', depth: 0 };

const phoenix = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [20, 20] },
  ...serpent('ribbonUp', { ...silk, drawing: ribbon, along: '-60,14 -120,-14 -190,-26 -260,-10 -330,8 -400,-6' }),
  ...serpent('ribbon', { ...silk, like: 'ribbonUp', along: '-60,26 -110,66 -170,98 -240,112 -310,128 -380,164' }),
  fan: { on: 'whole', at: [-66, 26], angle: 4, drawing: fan, depth: 1 },
  wingFar: { on: 'whole', at: [86, -4], angle: -44, drawing: wing, depth: -1 },
  hindFar: { on: 'whole', at: [50, 24], angle: 44, mirrored: true, scale: 0.66, like: 'wingFar', depth: -2 },
  body: { on: 'whole', at: 0, drawing: body, depth: 3 },
  neck: { on: 'body', at: [150, -64], angle: 4, scale: 1.06 },
  head: { on: 'neck', at: 0, drawing: head, depth: 6 },
  crest: { on: 'head', at: [14, -24], drawing: crown, depth: 5 },
  eye: { on: 'head', at: look.joint, drawing: look.drawing, depth: 7 },
  lid: { on: 'head', at: [36, -14], drawing: lid, depth: 8 },
  hind: { on: 'whole', at: [4, 24], angle: 14, mirrored: true, scale: 0.7, like: 'wingFar', depth: 2 },
  wing: { on: 'whole', at: [48, 2], like: 'wingFar', depth: 10 },
  light: { on: 'root', at: [40, -20], scale: 2, picture: picture(260, 260, sunburst(130, 12)), depth: -5, glow: true, alpha: 0 },
});

/**
 * Both hind wings are offset by 0.5 from the front ones, and the far wing of a pair trails the
 * near one by 0.06.
 */
const swim = flight({
  trains: ['ribbonUp', 'ribbon'],
  sections,
  wings: [
    ['wing', 'fan', 0],
    ['wingFar', 'fan', 0.06],
    ['hind', 'fan', 0.5],
    ['hindFar', 'fan', 0.56],
  ],
  reach: 14,
});

/** The ice phoenix. Its two pairs of wings beat alternately. */
export default creature({
  ...winking(shaded(phoenix, 0xb8b0e0, ['wingFar', 'hindFar']), 'eye', look),
  beat: 1,
  swim,
  // The light rests at alpha 0, so it shows in this animation alone: full at 0.25, gone at 0.9
  // while it still grows.
  own: () => ({
    '1': { slots: { light: { alpha: ease(0, 0, 0.25, 1, 0.9, 0) } }, bones: { light: sized(0, 0.3, 0.9, 1.4) } },
  }),
});
