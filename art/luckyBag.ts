import { bulge, deep } from './cannons/parts';
import { ball, down, glow, line, lines, onBothSides, oval, type Points, place, shape, smooth, solid } from './draw';
import { gold, ink } from './items';
import { symmetric } from './skeletons/points';

// A lucky bag of red silk, 220 wide. (0,0) is the middle of its belly, and its neck is 92 above that.

const red = '#f0282c';
const fish = '-34,0 -14,-17 8,-17 24,-5 24,-5 40,-18 40,-18 36,0 40,18 40,18 24,5 24,5 8,17 -14,17';
const cloud = 'M-20 8Q-30 -6 -14 -12Q-8 -26 8 -18Q24 -22 22 -6Q34 4 18 10H-12Q2 4 2 -2Q0 -8 -8 -4';

/** The parts of the bag. `thick` is the width of their outlines. */
export function luckyBag(thick = 5) {
  const part = (outline: Points, paint: string, marks = '') => solid(smooth(outline), paint, ink, thick, { marks });
  const cord = (d: string) => lines(d, [ink, 10 + thick * 2], [gold, 10], ['#fff2a0', 3]);
  const tassel = place(
    0,
    0,
    cord('M0 0Q10 18 4 36') +
      part('-12,44 -12,44 18,44 18,44 24,88 24,88 3,94 -18,88 -18,88', down('#ffe27a', '#f09a1a')) +
      line('M-6 54L-9 84M3 54V86M12 54L15 84', '#b8600c', thick * 0.7) +
      oval(3, 40, 12 + thick * 0.6, 12 + thick * 0.6, ink) +
      oval(3, 40, 11, 11, ball('#ffffff', '#4fe8a0 45%', '#0a7a4a')),
  );
  return {
    /** The frill above the neck. It is joined at the neck. */
    frill: part(
      '-34,8 -44,-18 -74,-50 -74,-50 -44,-46 -28,-66 0,-48 28,-66 44,-46 74,-50 74,-50 44,-18 34,8',
      bulge(red),
      line('M-18 0Q-26 -26 -46 -40M0 0V-40M18 0Q26 -26 46 -40', deep(red), thick),
    ),
    /** The frill of the open bag: the far edge of the opening, and the near edge. */
    far:
      part('-62,14 -86,-8 -70,-30 -36,-38 0,-42 36,-38 70,-30 86,-8 62,14', bulge('#c81420')) +
      oval(0, -8, 66, 20, glow('#fffde0', '#ffd23e 60%', '#c8600c')),
    near: part(
      '-84,-10 -84,-10 -48,6 0,11 48,6 84,-10 84,-10 76,18 40,34 0,38 -40,34 -76,18',
      bulge(red),
      line('M-90 2Q0 30 90 2', gold, thick * 1.4),
    ),
    belly:
      part(
        symmetric('0,-96 -34,-94 -60,-62 -100,-12 -110,42 -86,86 -40,102 0,104'),
        bulge(red),
        onBothSides(
          place(76, 58, line(cloud, '#ffb03a', thick), { scale: 1.05 }) + line('M22 -96Q34 -60 58 -36', `${deep(red)}c0`, thick),
        ) + line('M-120 84Q0 118 120 84', gold, thick * 2),
      ) + line('M-84 12Q-76 -16 -56 -36', '#ffffffb0', thick * 1.7),
    emblem:
      oval(0, 26, 50 + thick, 50 + thick, ink) +
      oval(0, 26, 49, 49, ball('#fffbd0', '#ffc62e 50%', '#c8700f')) +
      oval(0, 26, 39, 39, deep(gold)) +
      oval(0, 27, 37, 37, down('#f59a1a', '#ffcf4a')) +
      place(
        0,
        26,
        line(smooth(fish), '#a84a08', thick * 1.4) + shape(smooth(fish), down('#fffde8', '#ffe88a')) + oval(-18, -4, 4, 4, '#a84a08'),
        {
          scale: 0.78,
          angle: -16,
        },
      ),
    /** The cord around the neck with its bow, joined at its middle, and the tassel that hangs on it. */
    cord:
      part('-44,-11 0,-5 44,-11 44,-11 46,9 46,9 0,16 -46,9 -46,9', bulge(gold)) +
      onBothSides(part('2,4 18,-20 46,-22 50,0 28,14', bulge('#ffd23e')) + line('M14 0Q26 -8 36 -8', '#b8640a', thick * 0.8)) +
      part('-11,-10 11,-10 13,12 -13,12', bulge('#ffe27a')),
    tassel,
  };
}

/** The whole bag, tied up, for small pictures. */
export function luckyBagWhole(thick = 5) {
  const { frill, belly, emblem, cord, tassel } = luckyBag(thick);
  return (
    place(0, -92, frill) +
    belly +
    emblem +
    place(-36, -84, tassel, { angle: 34 }) +
    place(36, -84, tassel, { angle: -34 }) +
    place(0, -92, cord)
  );
}
