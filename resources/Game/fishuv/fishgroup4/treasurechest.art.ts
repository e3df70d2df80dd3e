/*
 * Draws a treasure chest that springs open, throws out its loot and snaps shut within one loop.
 * openness sets the timing of the lid, and snap bends the lid, face and upper edge of the hole by
 * it. thrown keeps its own clock, which must stay within the time the chest is open.
 */
import { bent, bentDrawing, down, glow, line, oval, type Point, picture, place, shape, smooth, strip } from '#art/draw';
import { gleam, rays, sparks } from '#art/fish/precious';
import { twinkle } from '#art/fish/shine';
import { box, boxOutline, lid, looks, loot, metal, nose, rim, shut } from '#art/fish/treasureChest';
import { ink } from '#art/items';
import { heap } from '#art/treasure';

/** How far the chest is open. It is closed at first, opens suddenly, and snaps shut. */
function openness(time: number) {
  // Opening runs from 0.12 to 0.28 and closing from 0.78 to 0.90. The lid starts fast and swings
  // slightly past 1 before settling. The squared closing speeds up: at time 0.84 the lid is still
  // at 0.75.
  const opens = Math.min(1, Math.max(0, (time - 0.12) / 0.16));
  const shuts = Math.min(1, Math.max(0, (time - 0.78) / 0.12));
  return Math.max(0, opens * (2 - opens) + 0.12 * Math.sin(Math.PI * opens) - shuts ** 2);
}

/** The treasure that the chest throws up, to the left and to the right of its face. */
const thrown = (time: number) =>
  loot.map((thing, i) => {
    // Pairs leave at 0.18, 0.23 and 0.28 and fly for 0.56, so the last lands at 0.84, before the
    // lid is down.
    const flight = (time - 0.18 - (i >> 1) * 0.05) / 0.56;
    if (flight <= 0 || flight >= 1) return '';
    const side = i % 2 ? 1 : -1;
    // These tables have six places, so loot must not hold more than six things.
    const [far, high] = [[76, 50, 70, 84, 58, 62][i] as number, [60, 128, 96, 84, 132, 40][i] as number];
    return place(side * (30 + far * flight ** 0.55), -6 - high * 4 * flight * (1 - flight) + 30 * flight, thing, {
      scale: 0.36,
      angle: side * flight * 200,
    });
  });

function snap(time: number) {
  const open = openness(time);
  // An open lid arches: its middle rises by 66 and its corners at x = 86 by 40.
  const gape = ([x, y]: Point): Point => [x, y + 6 - 40 * open - 26 * open * (1 - (x / 86) ** 2)];
  const inside = `${bent(smooth('-79,-4 -54,-8 0,-10 54,-8 79,-4', false), gape)}L76 10L-76 10Z`;
  const squash = time > 0.86 ? 0.93 : time < 0.12 ? 0.98 : 1;
  // The shift of 84 - 70 * squash keeps the point y = 70 at 84, so the chest is squashed against
  // the ground. The box is painted after the lid and the hole to hide their lower edges.
  return (
    place(0, 14, rays(128, time, { strength: 0.6 + 0.4 * open }) + sparks(80, 126, time)) +
    `<g transform="translate(0 ${84 - 70 * squash})scale(${2 - squash} ${squash})">${
      (open > 0.05
        ? line(inside, ink, 7) +
          shape(inside, down('#7a2410', '#e8861c 55%', '#fff2a0')) +
          place(0, 10, heap(52, 30, 8)) +
          oval(0, -6, 76, 40 * open, glow('#fffbd0b0', '#ffe27a60 50%', '#ffe27a00'))
        : '') +
      bentDrawing(lid + metal(rim) + gleam(rim, time, { wide: 12 }) + nose + (time > 0.04 && time < 0.12 ? shut : looks), gape) +
      box +
      gleam(boxOutline, (time + 0.5) % 1, { colour: '#ffffff60' }) +
      thrown(time).join('')
    }</g>` +
    twinkle(-64, 26, 20, time, 0.95) +
    twinkle(54, -2, 24, time, 0.4) +
    twinkle(-30, 4, 20, time, 0.58) +
    twinkle(72, 66, 16, time, 0.7)
  );
}

export default strip('treasurechest', 12, (time) => picture(276, 276, snap(time)));
