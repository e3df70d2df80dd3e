import { type ChestLook, chest, jewelCrest } from './chest';
import { ball, line, onBothSides, picture, place, polygon, shape } from './draw';
import { crown } from './festive';
import { coin, ink, star, thing } from './items';

const wing = onBothSides(
  thing('14,4 40,-30 86,-52 86,-52 80,-32 90,-24 90,-24 76,-12 80,0 80,0 50,10', '#fff6e0', 5) +
    line('M30 0Q54 -26 78 -42M36 4Q58 -8 74 -14', '#d8a860', 4),
);
const looks: readonly ChestLook[] = [
  { body: '#2f8af0', metal: '#ffc23a', panel: '#1450b8', gem: '#ff5a4a' },
  { body: '#1fb884', metal: '#ffc23a', panel: '#0a6a4a', gem: '#ff5a4a', crest: jewelCrest('#4fe8a0', 20, 28) },
  { body: '#9a4af0', metal: '#ffc23a', panel: '#5a1ab0', gem: '#ff5a4a', crest: place(0, -14, crown(88)) },
  { body: '#f0382e', metal: '#ffd23e', panel: '#9a0f1c', gem: '#ff5a4a', crest: wing + place(0, -16, crown(100)) },
];

/**
 * The chests of four packs, each richer than the one before. Each has a front, and a closed and an open lid, which are joined at the hinge.
 */
export const critChests = looks.map((look) => {
  const { feet, front, lid, raised, rim } = chest(look);
  return {
    front: picture(260, 130, feet + front + rim, [130, 110]),
    lid: picture(270, 190, place(0, 88, lid), [135, 180]),
    raised: picture(270, 190, place(0, 88, raised), [135, 180]),
  };
});

const spikes = polygon(
  Array.from({ length: 24 }, (_, i) => {
    const [turn, far] = [(i / 24) * 2 * Math.PI, i % 2 ? 37 : 55];
    return [Math.sin(turn) * far, -Math.cos(turn) * far] as const;
  }),
);
/** The lock of the chests: a coin that is about to burst. */
export const critLock =
  line(spikes, ink, 10) +
  shape(spikes, ball('#fff6a0', '#ff9a2a 50%', '#e0301a')) +
  coin('#ffbb2c', shape(star(17), '#a8560c') + place(-1, -1.4, shape(star(15), '#fff6b8')), 26);
