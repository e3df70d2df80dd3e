import { ball, blend, glow, line, lines, oval, place, shape, smooth } from '#art/draw';
import { glint, gold, icon, ink, star, thing } from '#art/items';
import { ingot } from '#art/treasure';

/** A stone seal with red ink at its bottom. The symbol on its top shows what it is for. */
const seal = (colour: string, knob: string) =>
  icon(
    oval(0, -20, 30, 28, glow(`${blend(colour, '#ffffff', 0.5)}b0`, `${colour}00`)) +
      thing('-27,26 -27,26 27,26 27,26 28,42 28,42 -28,42 -28,42', '#ff3a30', 3.4) +
      thing('-27,2 -27,2 27,2 27,2 28,33 28,33 -28,33 -28,33', colour) +
      thing('-20,-9 -20,-9 20,-9 20,-9 28,4 28,4 -28,4 -28,4', blend(colour, '#ffffff', 0.35), 3.4) +
      lines('M-18 26L-18 13L-4 13L-4 21L-11 21M18 26L18 13L4 13L4 21L11 21', [ink, 5], [gold, 2.2]) +
      knob,
  );

const fire =
  thing('0,-3 -14,-7 -18,-20 -10,-30 -9,-39 -9,-39 -1,-33 5,-46 5,-46 9,-32 15,-34 15,-34 18,-20 13,-7', '#ff7a1a') +
  shape(smooth('0,-6 -8,-10 -8,-19 -1,-28 -1,-28 7,-19 8,-11'), '#ffe45a');
const wealth = place(0, -16, ingot, { scale: 0.98 });
const luck =
  shape(star(22), ink) + shape(star(18), ball('#ffffff', '#ffe45a 45%', '#f09a1c')) + line('M-4 -8L-6 -3L-11 -3', '#ffffffe0', 2.6);

/** The seals that raise the levels of the three artifacts, for fortune, prosperity and luck. */
export default {
  item_11001: seal('#d8502e', fire + glint(22, -26, 7)),
  item_11002: seal('#2fb06a', wealth + glint(21, -32, 7)),
  item_11003: seal('#3f78e8', place(0, -21, luck) + glint(24, -32, 7)),
};
