/*
 * Draws three cards for advantages and a gourd. `blow` combines a cracked shell with a row of
 * arrows, and its two uses differ in colour, cracks and number of arrows. The split card takes its
 * picture from `skills.art.ts`, and the gourd is an icon without a card.
 */
import { inset, line, lines, place, shape } from '#art/draw';
import { drawn } from '#art/hud';
import { card, glint, gold, icon, ink, thing } from '#art/items';
import skills from './skills.art';

/** A shell that is hit. The harder the hit, the more cracks it has. */
const shell = (cracks: string) =>
  thing('0,-17 13,-13 19,0 15,13 0,18 -15,13 -19,0 -13,-13', '#2fa08a', 3) +
  line('M-6 -6L6 -6L10 2L5 9L-5 9L-10 2ZM-6 -6L-10 -12M6 -6L10 -12M10 2L17 2M-10 2L-17 2M5 9L8 15M-5 9L-8 15', '#b8ffe0', 2) +
  lines(cracks, [ink, 5], ['#ffe45a', 2.2]);
/**
 * The cracks are given in the shell's own units and grow with it by 1.34. Arrows stack upwards in
 * steps of 8: the first has its tip at y 22, the second at 14. The enlarged shell ends at about y
 * 14, so a third arrow would lie over it.
 */
const blow = (colour: string, cracks: string, arrows: number) =>
  icon(
    card(
      colour,
      place(0, -10, shell(cracks), { scale: 1.34 }) +
        Array.from({ length: arrows }, (_, i) => drawn(`M-9 ${30 - i * 8}L0 ${22 - i * 8}L9 ${30 - i * 8}`, '#ffe45a', 4.4, 4.6)).join(''),
    ),
  );

/**
 * The source is a whole icon, ball included, so it is inset and scaled to 0.7 to fit the card.
 */
const split = icon(card('#3f9af0', place(0, -1, inset(skills.item_10006 ?? '', 'p'), { scale: 0.7 })));

/** A magic gourd. */
const gourd = icon(
  place(
    0,
    0,
    drawn('M2 -38Q12 -48 16 -38', '#4fc83a', 4) +
      thing('-5,-34 5,-34 7,-26 14,-18 14,-6 8,0 24,10 30,26 20,40 0,44 -20,40 -30,26 -24,10 -8,0 -14,-6 -14,-18 -7,-26', '#2a9ae8') +
      shape('M-27 26Q-20 18 -13 24T1 24T15 24T27 22Q26 36 16 39Q0 43 -16 39Q-25 36 -27 26Z', '#b8f4ff90') +
      line('M-27 25Q-20 18 -13 24T1 24T15 24T27 21', '#ffffff', 3) +
      lines('M-15 2Q0 8 15 2', [ink, 9], [gold, 5]) +
      place(14, 4, lines('M0 0Q8 8 6 18', [ink, 6], ['#f0402e', 2.8])) +
      line('M-9 -16Q-9 -22 -4 -24M-20 18Q-18 12 -13 9', '#ffffffd0', 4),
    { angle: -12 },
  ) + glint(20, -14, 8),
);

/** The day's advantages from the gifts of the black tortoise's hunt, and the gourd that the tortoise drops. */
export default {
  item_10764: split,
  item_10765: blow('#8a5cf0', 'M-2 -16L3 -7L-3 -1', 1),
  item_10766: blow('#f0502e', 'M-2 -16L3 -7L-3 0L5 7L0 17M3 -7L14 -5M-3 0L-15 6', 2),
  item_10767: gourd,
};
