/*
 * Draws thirteen portraits, each one a call of head with a colour and a string of parts. The parts
 * are painted in the order of the string: fins, limbs or a body first, then the face over their
 * inner ends, then markings, eyes and mouth. Paired parts are written for the right side and go
 * through onBothSides. The list at the end turns the position of a portrait into its name.
 */
import { dots, line, lines, onBothSides, oval, type Point, shape, smooth } from '#art/draw';
import { cheeks, head, look, skin, smile } from '#art/heads';
import { ink } from '#art/items';

/**
 * The white bands have no outline of their own; a single ink line marks the inner edge, and the
 * outer edge lies against the outline of the body.
 */
const clownfish = head(
  '#2f9ae0',
  onBothSides(skin('24,-2 40,-14 44,4 40,18 26,14', '#ff9a2e')) +
    skin('0,-38 10,-30 10,-20 -10,-20 -10,-30', '#ff9a2e') +
    skin('0,-27 20,-22 31,-6 31,12 20,30 0,36 -20,30 -31,12 -31,-6 -20,-22', '#ff8a1f') +
    onBothSides(shape(smooth('26,-15 31,-2 31,12 26,24 20,12 20,-6'), '#ffffff') + line('M25 -16Q16 4 24 25', ink, 2.4)) +
    look(10.5, -1, 8) +
    cheeks(16, 13) +
    smile(14, 8, 5, true),
);

/**
 * The shell comes after the arms and the eye stalks and hides where they join. The stalks end at
 * 11,-20 and the eyes sit at 11,-21, so move them together.
 */
const crab = head(
  '#e8b05a',
  onBothSides(lines('M26 16L38 8', [ink, 9], ['#f0503a', 5]) + skin('30,2 28,-12 36,-20 38,-12 38,-12 44,-18 46,-4 40,6', '#f0503a', 2.6)) +
    onBothSides(lines('M10 -4L11 -20', [ink, 7.4], ['#f0503a', 4])) +
    skin('0,-8 20,-6 32,6 32,20 20,34 0,37 -20,34 -32,20 -32,6 -20,-6', '#f0503a') +
    look(11, -21, 8) +
    cheeks(20, 16, '#ffb08a') +
    smile(13, 11, 6, true),
);

/**
 * The shell lies behind the head, which covers the upper part of its pattern.
 */
const turtle = head(
  '#3fc0a0',
  skin('0,-6 24,0 38,18 40,44 -40,44 -38,18 -24,0', '#a8703a') +
    line('M-22 10L-14 26L14 26L22 10M-14 26L-22 44M14 26L22 44', '#5a3410b0', 2.8) +
    skin('0,-34 18,-29 27,-12 25,6 14,20 0,24 -14,20 -25,6 -27,-12 -18,-29', '#6fd04a') +
    dots('-12,-26 -4,-29 6,-27 14,-22', '#2f8a2a90', 5) +
    look(11, -8, 8.4, '#3a5a1a') +
    cheeks(16, 6) +
    smile(7, 9, 4.5),
);

const dolphin = head(
  '#2f7ae0',
  skin('0,-40 6,-30 8,-20 -8,-20', '#4aa0e8') +
    onBothSides(skin('18,20 36,24 42,40 20,38', '#4aa0e8')) +
    skin('0,-28 18,-22 28,-4 26,18 14,38 0,42 -14,38 -26,18 -28,-4 -18,-22', '#5ab4f5') +
    skin('0,6 12,10 15,20 10,30 0,33 -10,30 -15,20 -12,10', '#eaf8ff') +
    look(13, -5, 7.4, '#1a4a8a') +
    cheeks(21, 8) +
    smile(19, 9, 4.5),
);

/**
 * Points alternate between a reach of 40 and 30, which gives 13 spikes. The count must stay even,
 * or two points of the same kind meet where the ring closes. The ring is slightly flattened and
 * centred 4 below the middle, so point 0 is at 4 - 40 * 0.96 = -34.4.
 */
const spikes = Array.from({ length: 26 }, (_, i): Point => {
  const [turn, reach] = [(i / 26) * 2 * Math.PI, i % 2 ? 30 : 40];
  return [Math.sin(turn) * reach, 4 - Math.cos(turn) * reach * 0.96];
});
/**
 * Each spike point is passed twice, as the starfish does for the tips of its arms. The body
 * reaches 31 to the side and the inner points 30, so little more than the tips stands out. Two
 * ovals form the round open mouth in place of a smile.
 */
const puffer = head(
  '#5a5ae0',
  skin(
    spikes.flatMap((at) => [at, at]),
    '#fff0b0',
  ) +
    skin('0,-27 22,-20 31,2 24,26 0,35 -24,26 -31,2 -22,-20', '#ffcf3c') +
    shape(smooth('-29,10 0,14 29,10 22,27 0,34 -22,27'), '#fff6d8') +
    dots('-12,-19 0,-22 12,-19', '#c07a10', 6) +
    look(13, -3, 8.6, '#2a8aa0') +
    cheeks(20, 10) +
    oval(0, 14, 7, 6, ink) +
    oval(0, 14, 4, 3.2, '#ff8a7a'),
);

/**
 * The mouth is an ink line, a dark fill and then the teeth, which hang from its straight upper
 * edge at 14. The outer teeth end at 21 and the middle one at 22, because the mouth is shallower
 * towards its corners; longer ones would stick out of it. The brows come last and lie over the
 * eyes.
 */
const shark = head(
  '#1f9ac0',
  skin('0,-42 10,-28 10,-18 -10,-18 -8,-28', '#6a8ab0') +
    onBothSides(skin('20,16 42,18 46,38 22,34', '#6a8ab0')) +
    skin('0,-30 19,-23 30,-4 30,16 20,34 0,40 -20,34 -30,16 -30,-4 -19,-23', '#7a9cc4') +
    shape(smooth('-28,12 -14,4 14,4 28,12 19,32 0,38 -19,32'), '#f2f8ff') +
    look(13, -7, 7.6, '#1a3a6a') +
    line('M-17 14Q0 38 17 14Z', ink, 4) +
    shape('M-17 14Q0 38 17 14Z', '#7a1420') +
    shape('M-15 14L-10 21L-5 15L0 22L5 15L10 21L15 14Z', '#ffffff') +
    line('M-20 -17L-8 -13M20 -17L8 -13', ink, 3),
);

/**
 * The muzzle is one half that is mirrored, and the nose is painted afterwards over the upper part
 * of the seam.
 */
const seal = head(
  '#8ad0f0',
  skin('0,8 26,14 38,44 -38,44 -26,14', '#b8c8d8') +
    skin('0,-34 20,-28 30,-8 28,14 14,28 0,30 -14,28 -28,14 -30,-8 -20,-28', '#dce8f2') +
    look(12, -8, 7.6, '#2a2a3a') +
    onBothSides(skin('0,6 10,5 15,13 9,21 0,19', '#ffffff', 2.4) + line('M11 12L30 8M11 15L31 16', '#5a6a8a', 1.6)) +
    skin('0,0 6,1 7,6 0,11 -7,6 -6,1', '#3a3a50', 2) +
    cheeks(21, 6),
);

/**
 * The white outline dips to -14 between the eyes and rises to -24 above them. The scarf comes last
 * because it crosses both the white front and the dark body.
 */
const penguin = head(
  '#a0c8f5',
  skin('0,-38 20,-32 32,-12 36,20 34,44 -34,44 -36,20 -32,-12 -20,-32', '#2f3f70') +
    shape(smooth('0,-14 10,-24 22,-20 26,-4 22,12 26,44 -26,44 -22,12 -26,-4 -22,-20 -10,-24'), '#ffffff') +
    look(11, -7, 7.4) +
    skin('0,2 10,6 0,16 -10,6', '#ffa02e', 2.6) +
    cheeks(18, 8) +
    skin('-30,24 0,30 30,24 31,34 0,40 -31,34', '#f0503a', 2.6),
);

/**
 * The tips of the arms are listed twice and the points between them once. Each arm has one dot, at
 * about 0.7 of the way to its tip.
 */
const starfish = head(
  '#e89ac0',
  skin('0,-42 0,-42 11,-17 40,-13 40,-13 20,8 26,38 26,38 0,24 -26,38 -26,38 -20,8 -40,-13 -40,-13 -11,-17', '#ff9a5a') +
    dots('0,-30 -27,-8 27,-8 -19,28 19,28', '#ffe0a0', 6) +
    look(8.6, -5, 7) +
    cheeks(14, 7, '#f0503a80') +
    smile(8, 6.5, 4.5, true),
);

const whale = head(
  '#3fb8e0',
  line('M0 -26Q0 -36 -10 -38M0 -26Q0 -36 10 -38', '#ffffff', 4.4) +
    onBothSides(skin('28,14 42,12 46,30 32,30', '#2f6ac8')) +
    skin('0,-24 24,-20 36,0 36,20 24,38 0,43 -24,38 -36,20 -36,0 -24,-20', '#3a7ae0') +
    shape(smooth('-34,18 -18,11 0,14 18,11 34,18 23,37 0,42 -23,37'), '#e8f6ff') +
    line('M-18 20L-15 37M-6 21L-5 41M6 21L5 41M18 20L15 37', '#8ab0e0', 2.4) +
    look(20, -1, 6.8, '#1a2a5a') +
    smile(6, 8, 3.6),
);

/**
 * The tentacles start at 12 and 14, above the lower edge of the bell, which is painted over their
 * ends. Each is a line of 4.4 on ink of 8, so 1.8 of ink shows on either side.
 */
const jellyfish = head(
  '#4a3ab0',
  onBothSides(lines('M6 14Q2 26 8 42M18 12Q24 26 18 42', [ink, 8], ['#ffb0f0', 4.4])) +
    skin('0,-36 22,-29 34,-8 34,12 34,12 22,18 11,13 0,19 -11,13 -22,18 -34,12 -34,12 -34,-8 -22,-29', '#ff8ae0') +
    oval(-14, -22, 8, 4.4, '#ffffffa0') +
    look(11, -4, 7.8, '#7a2a9a') +
    cheeks(20, 5, '#ff3a9a80') +
    smile(6, 6, 3.4),
);

const otter = head(
  '#5ac08a',
  skin('0,10 24,14 36,44 -36,44 -24,14', '#8a5a34') +
    onBothSides(skin('19,-27 28,-30 31,-21 24,-15', '#a8703f')) +
    skin('0,-34 20,-28 29,-9 27,12 14,26 0,28 -14,26 -27,12 -29,-9 -20,-28', '#a8703f') +
    shape(smooth('0,-2 13,0 22,8 14,23 0,26 -14,23 -22,8 -13,0'), '#f4dcb4') +
    look(12, -9, 7.2) +
    skin('0,-1 6,0 6,5 0,9 -6,5 -6,0', '#3a2418', 2) +
    onBothSides(line('M14 9L32 5M14 13L32 14', '#fff4e0', 1.6)) +
    smile(11, 6, 3.8, true) +
    skin('-14,34 0,28 14,34 10,44 -10,44', '#ffe0b0', 2.6),
);

/** The portrait of players who haven't chosen one, a diver. */
const nobody = head(
  '#5a86b8',
  skin('0,14 24,18 38,44 -38,44 -24,18', '#3a5f92') +
    skin('0,-30 20,-24 26,-4 18,14 0,20 -18,14 -26,-4 -20,-24', '#7fa8d8') +
    skin('0,-14 15,-13 18,-4 13,5 0,5 -13,5 -18,-4 -15,-13', '#d8f0ff') +
    line('M-11 -7L-3 -11', '#ffffff', 3.4),
);

/**
 * The position is the number in the name, so nobody must stay first as ico_0. Add new portraits at
 * the end: one put in earlier would shift the numbers of those after it, and a number already
 * chosen would show another face.
 */
const faces = [nobody, clownfish, crab, turtle, dolphin, puffer, shark, seal, penguin, starfish, whale, jellyfish, otter];

/** The portraits that every player can choose. The first one has the number 1. */
export default Object.fromEntries(faces.map((face, i) => [`ico_${i}`, face]));
