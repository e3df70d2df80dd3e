import { gold, post, thing } from './items';

/** The sea king's trident, 330 high. It is held by the middle of its shaft, at (0,0). */
export const trident = (metal = gold, shaft = '#c8762e', long = 312) =>
  post(`-7,-70 7,-70 7,${long - 8} 7,${long - 8} 0,${long} -7,${long - 8} -7,${long - 8}`, shaft, 5) +
  thing(
    '-44,-104 -44,-104 -35,-146 -35,-146 -23,-104 -25,-84 -8,-78 -8,-118 -16,-118 0,-164 0,-164 16,-118 8,-118 8,-78 25,-84 23,-104 35,-146 35,-146 44,-104 40,-72 18,-56 0,-53 -18,-56 -40,-72',
    metal,
    5,
  ) +
  thing('-12,-58 -12,-58 12,-58 12,-58 12,-40 12,-40 -12,-40 -12,-40', '#ffe27a', 4.4);
