/*
 * Builds four round tokens at load, one for each entry of `metals`. The index of an entry is its
 * rank, which sets the number of leaves and the size of the gem, so the order of the list matters.
 * Layers are joined from the back to the front.
 */
import { deep } from './cannons/parts';
import { ball, blend, down, line, oval, picture, place, polygon, shape } from './draw';
import { ink } from './items';

// The four tokens that the money tree drops, each worth more than the one before. Their middle is empty, because a number is written there.

const metals = [
  { metal: '#d88a4e', field: '#7a3414', leaf: '#e8a868', gem: '#ff9a3a' },
  { metal: '#d4e0f0', field: '#3a5488', leaf: '#f0f6ff', gem: '#4fb8ff' },
  { metal: '#ffbe2e', field: '#a8300c', leaf: '#ffe27a', gem: '#ff3a4a' },
  { metal: '#6fdcff', field: '#4a1ab0', leaf: '#d8f8ff', gem: '#ff6ae0' },
];

const r = 47;
const leaf = 'M0 -8Q7 -3 0 8Q-7 -3 0 -8Z';
const cutStone = polygon('-9,-3 -5,-9 5,-9 9,-3 0,8');

const token = ({ metal, field, leaf: green, gem }: (typeof metals)[number], rank: number) => {
  const ridges = Array.from({ length: 28 }, (_, i) => {
    const turn = (i / 28) * 2 * Math.PI;
    return `M${Math.sin(turn) * (r - 1)} ${-Math.cos(turn) * (r - 1)}L${Math.sin(turn) * (r - 6)} ${-Math.cos(turn) * (r - 6)}`;
  }).join('');
  // Angles run clockwise from the top, which stays free for the gem. Rank 0 drops the first and
  // last entries, the two lowest leaves, and so has 6 instead of 8. The tilt of 60 changes sign to
  // mirror the sides.
  const wreath = [-140, -116, -92, -68, 68, 92, 116, 140]
    .slice(rank > 0 ? 0 : 1, rank > 0 ? 8 : 7)
    .map((angle) =>
      place(Math.sin((angle * Math.PI) / 180) * 38, -Math.cos((angle * Math.PI) / 180) * 38, shape(leaf, green), {
        angle: angle + (angle < 0 ? 60 : -60),
        scale: 1.06,
      }),
    )
    .join('');
  return (
    oval(0, 5, r + 3.6, r + 3.6, ink) +
    oval(0, 5, r, r, deep(deep(metal))) +
    oval(0, 0, r + 3.6, r + 3.6, ink) +
    oval(0, 0, r, r, ball(blend(metal, '#ffffff', 0.8), `${metal} 48%`, deep(metal))) +
    line(ridges, `${deep(deep(metal))}90`, 2.4) +
    oval(0, 0, r * 0.68, r * 0.68, deep(deep(metal))) +
    oval(0, 0.8, r * 0.64, r * 0.64, down(deep(field), field)) +
    wreath +
    place(0, -38, line(cutStone, ink, 5) + shape(cutStone, down('#ffffff', gem, deep(gem))), { scale: 0.9 + rank * 0.1 }) +
    line('M-34 -26Q-22 -39 -12 -42', '#ffffffd0', 4)
  );
};

/**
 * The gem grows from 0.9 to 1.2. At rank 3 its outline ends about 2 below the picture's top edge,
 * so a larger gem needs more room there.
 */
export const treeTokens = metals.map((look, rank) => picture(112, 116, token(look, rank), [56, 54]));
