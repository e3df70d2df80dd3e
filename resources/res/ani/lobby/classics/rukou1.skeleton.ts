import { place } from '#art/draw';
import { bush, fan, tubes } from '#art/fish/coral';
import { entrance } from '#art/lobby/entrance';
import hero from '../../heroes/mermaid.skeleton';

/** The gate of the first room, the reef. */
export default entrance({
  animation01: {
    water: ['#8ef0ff', '#38b4f0', '#1779c6'],
    view:
      place(-70, 42, fan(3, 120, '#b07af0', '#3a2a7c')) +
      place(-44, 42, tubes(4, 58, '#ffd060', '#7a4a1c')) +
      place(66, 42, bush(4, 116, '#ff7fa4', '#7a2450')) +
      place(40, 42, bush(9, 56, '#ff9a4a', '#7a3a1c')),
    colour: '#2a9ae8',
    hero,
    plays: 'idle',
    size: 0.44,
  },
});
