import { puffer } from './heads';
import { officer } from './officer';
import { parasol } from './weapons';

/** The king with the parasol. The room shows him frame by frame. In other places he is a skeleton, like the other kings. */
export const pufferKing = officer({
  head: puffer,
  ink: '#3a1a10',
  plate: ['#f4ffc0', '#6ac860', '#14704a'],
  cloth: ['#c0f0b0', '#2a9a6a', '#0d4a44'],
  sash: ['#fff0b0', '#ffb02e', '#c0560f'],
  helmet: 'tiered',
  weapon: parasol('#ff7ab0', '#b01a6a'),
  lean: 10,
  beat: 2,
});
