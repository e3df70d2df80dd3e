import { picture } from '../../../../tools/art/draw';
import { submarine } from '../../../../tools/art/town';

/** On its way to the right. */
export default {
  submarine: picture(
    330,
    210,
    submarine({ wall: '#ffc83e', roof: '#ff6472', gold: '#ffd97a', lamp: '#ffe27a', ink: '#2a1a5e' }),
    [180, 136],
  ),
};
