/*
 * Turns each look into two pictures, one closed and one open. The chest's parts come back
 * separately, so both pictures share the feet, front, rim and lock and differ in the lid and the
 * treasure.
 */
import { type ChestLook, chest, jewelCrest } from '#art/chest';
import { line, onBothSides, picture, place } from '#art/draw';
import { crown } from '#art/festive';
import { glint, thing } from '#art/items';
import { diamond, heap } from '#art/treasure';

const planks = line('M-120 -62H120M-120 -32H120', '#5a2008a0', 7);
const waves = line('M-120 -30Q-100 -50 -80 -30T-40 -30T0 -30T40 -30T80 -30T120 -30', '#ffffff60', 6);
const facets = line('M-120 -10L-70 -92L-20 -10L30 -92L80 -10L130 -92M-120 -92L-70 -10L-20 -92L30 -10L80 -92L130 -10', '#ffffff50', 5);

/**
 * The position of a look sets its number in the picture names and selects its hoard, so a new look
 * also needs a seed in hoards.
 */
const looks: readonly ChestLook[] = [
  { body: '#a85a2e', metal: '#e0965a', panel: '#7a3a1c', gem: '#ff9a3a', marks: planks },
  { body: '#5f86c0', metal: '#dfe9f6', panel: '#3a62a8', gem: '#4fd0ff', marks: waves, crest: jewelCrest('#4fb8ff', 17, 24) },
  { body: '#ffae1e', metal: '#ffe27a', panel: '#e0302c', gem: '#ff4a5a', crest: place(0, -11, crown(66)) },
  {
    body: '#58c8ff',
    metal: '#f0f6ff',
    panel: '#8a4af0',
    gem: '#d05aff',
    marks: facets,
    crest: onBothSides(thing('12,2 34,-20 62,-26 62,-26 56,-12 58,-4 58,-4 40,6', '#f0f6ff', 5)) + jewelCrest('#6fdcff', 28, 34),
  },
];

/**
 * The middle diamond has x 0, which selects the higher place and the larger scale. It is last in
 * the list so that it overlaps the other two.
 */
const stones = [-44, 46, 0].map((x) => place(x, x ? -124 : -138, diamond, { scale: x ? 0.62 : 0.84, angle: x * 0.4 })).join('');
/** The treasure in each chest. */
const hoards = [8, 6, 7, 12].map((seed, i) => place(0, -92, heap(84, i < 3 ? 52 : 40, seed)) + (i < 3 ? '' : stones));

const shown = (drawing: string, sparks = '') => picture(112, 100, place(0, 40, drawing, { scale: 0.42 }) + sparks);

/** Chests of bronze, silver, gold and diamond, closed and open. */
export default Object.fromEntries(
  looks.flatMap((look, i) => {
    // The order of the parts matters: the hoard follows the inside but precedes the front, which
    // can then cover its lower part.
    const { feet, front, lid, raised, inside, rim, lock } = chest(look, 7);
    // Only the third and fourth chests glint.
    const sparks = i > 1 ? glint(38, -22, 8) + glint(-40, 4, 5) : '';
    return [
      [`chest_${i + 1}`, shown(lid + feet + front + rim + lock, sparks)],
      [`chest_${i + 1}_open`, shown(raised + inside + hoards[i] + feet + front + rim + lock, sparks)],
    ];
  }),
);
