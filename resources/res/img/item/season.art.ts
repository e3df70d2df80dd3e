/*
 * Draws the season's badges, cup, pouch and theme coins. `badge` returns a finished icon around a
 * motif, while the cup and the pouch are bare drawings that the export wraps in `icon` with a
 * glint. The four theme coins share one layout and differ only in colour and symbol. Of the
 * imported symbols, `maple` and `snowflake` are functions that must be called, while `sun` and
 * `blossom` are used as they are.
 */
import { bulge, deep } from '#art/cannons/parts';
import { ball, blend, dots, down, line, lines, onBothSides, oval, place, polygon, shape, solid } from '#art/draw';
import { drawn } from '#art/hud';
import { coin, glint, gold, icon, ink, star, thing } from '#art/items';
import { maple, sun } from '#art/seasons';
import { text } from '#art/text';
import { blossom, snowflake } from '#art/windows/ornaments';

/**
 * The badge uses this outline three times: at full size for the gold, at 0.75 for a dark line and
 * at 0.68 for the coloured field. The top corner of the dark shape is thus 31.5 from its centre
 * and that of the field about 28.6. The studs have their own list of points and do not follow a
 * change here. The motif lies above the field but under the pale shine, so it is slightly tinted
 * at the top.
 */
const corners = '0,-42 36,-21.5 36,19.5 0,40 -36,19.5 -36,-21.5';
/** A badge with six corners. */
const badge = (colour: string, motif: string) =>
  icon(
    solid(polygon(corners), bulge(gold), ink, 3.6) +
      dots('0,-36.5 31,-19 31,17 0,34.5 -31,17 -31,-19', '#fff6c0', 4) +
      place(0, -1, shape(polygon(corners), ink), { scale: 0.75 }) +
      place(0, -1, shape(polygon(corners), down(blend(colour, '#ffffff', 0.5), `${colour} 55%`, deep(colour))), { scale: 0.68 }) +
      motif +
      shape('M0 -29L24.5 -15L24.5 -6Q0 -15 -24.5 -6L-24.5 -15Z', '#ffffff40') +
      line('M-28 -20L-6 -33', '#ffffffc0', 3),
  );

/**
 * The second chevron is the first one moved down by 11. The star is drawn twice, dark at 8.6 and
 * white at 6, to get its outline.
 */
const rising =
  drawn('M-11 4L0 -7L11 4M-11 15L0 4L11 15', '#fff6b0', 5.4) + place(0, -15, shape(star(8.6), ink) + shape(star(6), '#ffffff'));
/**
 * The cloth begins at x -6, where the pole's coloured stroke ends (-8 plus half of 3.6), so no gap
 * shows between them.
 */
const flag =
  drawn('M-8 -19L-8 18', '#ffe9b0', 3.6) + thing('-6,-18 -6,-18 4,-20 15,-14 15,-14 11,-7 15,0 15,0 4,-5 -6,-2 -6,-2', '#ff5a4a', 2.8);

/**
 * Both handles are open curves in one path. The cup lays them down first, so that the bowl covers
 * their upper ends. The control points at x 42 only pull the curve: it really reaches about x 35.
 */
const handles = 'M-19 -26C-42 -30 -40 2 -16 4M19 -26C42 -30 40 2 16 4';
/** The cup of the seas, with waves at its foot and a pearl on a shell. */
const trophy =
  lines(handles, [ink, 13], [down('#fff0a0', gold, '#c0700c'), 6.4]) +
  thing('-9,12 9,12 9,12 13,26 13,26 -13,26 -13,26', gold, 3.2) +
  thing('-24,24 -24,24 24,24 24,24 28,42 28,42 -28,42 -28,42', '#7a4af0', 3.6) +
  line('M-19 34Q-14 29 -9 34T1 34T11 34T20 33', '#d8c4ff', 3) +
  thing('-24,-35 -24,-35 24,-35 24,-35 22,-6 10,12 0,15 -10,12 -22,-6', gold) +
  onBothSides(line('M0 9L5 -28M0 9L14 -28', '#c87a10', 2.4)) +
  oval(0, -35, 27, 7, ink) +
  oval(0, -35, 24, 4.6, '#a8580c') +
  oval(0, -38, 12.4, 12.4, ink) +
  oval(0, -38, 9.6, 9.6, ball('#ffffff', '#fff0fa 45%', '#c890e0')) +
  oval(-3, -41, 2.6, 2, '#ffffff') +
  line('M-18 -25Q-18 -8 -11 2', '#ffffffd0', 4);

/** A pouch with an unknown content. */
const pouch =
  thing('-15,-22 -26,-38 -9,-34 0,-41 9,-34 26,-38 15,-22 36,4 38,26 24,40 0,43 -24,40 -38,26 -36,4', '#8a4af0') +
  lines('M-17 -20Q0 -13 17 -20', [ink, 9.4], [gold, 5]) +
  lines('M15 -17Q27 -14 25 -2', [ink, 7], [gold, 3]) +
  oval(0, 14, 18.4, 18.4, ink) +
  oval(0, 14, 15.4, 15.4, ball('#fffbd0', '#ffcf3c 50%', '#d8820f')) +
  text('?', { size: 27, y: 14 }, { fill: '#ffffff', ink: '#8a3a08', outline: 0.12 }) +
  line('M-29 8Q-27 -4 -18 -10', '#ffffffb0', 4.4);

/** The season's points, its cup, the rewards of events, and the currency of each of the four themes. */
export default {
  item_121: badge('#7a4af0', rising),
  item_122: badge('#1f9ae0', flag),
  item_11006: icon(place(0, 3, trophy, { scale: 0.93 }) + glint(21, -12, 8)),
  item_10714: icon(pouch + glint(26, -20, 7)),
  item_5_1: icon(coin('#1fb4d8', sun) + glint(24, -22, 8)),
  item_5_2: icon(coin('#e8a42c', maple()) + glint(24, -22, 8)),
  item_5_3: icon(coin('#4f8af0', snowflake(23)) + glint(24, -22, 8)),
  item_5_4: icon(coin('#d84a9a', place(0, 0, blossom, { scale: 1.15 })) + glint(24, -22, 8)),
};
