import { cup } from '#art/cup';
import { clipped, down, faded, inset, line, picture, place, shape } from '#art/draw';
import { fitted, type Look, type View } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';
import { night, ring } from '#art/hud';
import { glint } from '#art/items';
import dragongirl from '../../../ani/heroes/dragongirl.skeleton';
import finds from '../../../img/item/finds.art';

const size = 100;
const window = 'M-40 0A40 40 0 1 1 40 0A40 40 0 1 1 -40 0Z';
const face = (glass: string, look: Look, view?: View) => picture(size, size, ring(glass, 45) + clipped(window, fitted(look, 41, 36, view)));
const boss = (glass: string, kind: number) => face(glass, ...fishLook(kind));

/** A board that hangs from the upper edge of the screen. Its upper corners are hidden. The game gives it the colour of its panel. */
const board = (by: number, foot = 42) => {
  const [x, y, r] = [60 - by, foot - by, 22 - by];
  return `M${-x} -90V${y - r}Q${-x} ${y} ${-x + r} ${y}H${x - r}Q${x} ${y} ${x} ${y - r}V-90Z`;
};
const plate = picture(
  120,
  92,
  faded(0.5, place(0, 3, shape(board(0, 43), '#020c1f'))) +
    shape(board(2), night) +
    faded(0.88, shape(board(4), down('#62626c', '#2c2c36'))) +
    clipped(board(4), shape('M-60 -90H60V-9H-60Z', down('#ffffff 45%', '#9c9ca4'))) +
    clipped(board(4), line('M-60 -8H60', night, 3)) +
    line(board(5.4), '#ffffff', 2.6),
);

/** The panels at the upper edge of the room, and the characters who look out of them. */
export default {
  plate,
  contest: picture(size, size, ring('#1f9a4a', 45) + place(0, 0, cup, { scale: 1.04 }) + glint(22, -20, 10)),
  bag: picture(size, size, ring('#c8502a', 45) + place(0, -2, inset(finds.item_10821 ?? '', 'b'), { scale: 0.76 }) + glint(24, -20, 10)),
  suits: boss('#1f5ae0', 91),
  girl: face('#1f8ad0', dragongirl, [1.9, 0, 0.42]),
  dragon: boss('#12806a', 1810),
  skeleton: boss('#7a2ad0', 1100),
  pig: boss('#d8780c', 313),
  empress_1: boss('#1f6ae0', 600),
  empress_2: boss('#8a2ad8', 610),
  empress_3: boss('#c81e3a', 620),
  king: boss('#b3261e', 58),
  marshal: boss('#c84a7a', 116),
  bull: boss('#a8361a', 4000),
  lady: boss('#5a4a8a', 4500),
  tiger: boss('#c0501a', 6100),
  tortoise: boss('#1f7a4a', 6200),
};
