import { ball, line, oval, place } from '#art/draw';
import { glint, gold, icon, ink, thing } from '#art/items';
import { ingot } from '#art/treasure';

const horn =
  thing('-26,26 -36,14 -28,2 -8,-2 10,-14 20,-34 26,-38 32,-16 24,10 6,26 -12,32', '#f4dcae', 4) +
  line('M-12 0Q-4 14 -2 28M6 -10Q14 2 18 15M16 -24Q22 -16 29 -12', '#a8743ab0', 3.4) +
  thing('-30,30 -42,18 -34,2 -20,-2 -10,8 -8,26 -16,34', gold, 4);

const beads = Array.from({ length: 11 }, (_, i) => {
  const turn = ((i - 5) / 11) * 1.55 * Math.PI;
  return [Math.sin(turn) * 30, Math.cos(turn) * 28 - 6] as const;
});
const necklace =
  beads.map(([x, y]) => oval(x, y, 8.6, 8.6, ink) + oval(x, y, 6.6, 6.6, ball('#ffffff', '#fff0fa 40%', '#e0a8e0'))).join('') +
  thing('0,12 11,20 13,30 0,43 -13,30 -11,20', '#ff4a8a', 3.6) +
  oval(-4, 24, 3.4, 4.6, '#ffffffb0');

/**
 * The treasures with which players pay on the treasure path: the beast's horn, the god of wealth's gold bar, and the dragon girl's
 * necklace.
 */
export default {
  item_10757: icon(horn + glint(10, -6, 8)),
  item_10758: icon(place(0, 4, ingot, { scale: 1.62 }) + glint(20, -24, 9)),
  item_10759: icon(necklace + glint(26, -20, 8)),
};
