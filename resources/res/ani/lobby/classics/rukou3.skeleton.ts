/*
 * Frames the dragon girl with two tall kelps that bend opposite ways, and two low corals drawn
 * over them.
 */
import { place } from '#art/draw';
import { dome } from '#art/fish/coral';
import { entrance } from '#art/lobby/entrance';
import { tones } from '#art/sea/ground';
import { kelp } from '#art/sea/plants';
import hero from '../../heroes/dragongirl.skeleton';

/**
 * One set of tones for both kelps, so that they look like one kind of plant.
 */
const leaf = tones('#5fc86a', '#7a5ac0', 0.18);

/** The gate of the third room, with the dragon girl in the kelp. */
export default entrance({
  animation01: {
    water: ['#ffd0c0', '#b48ae0', '#5a4ab0'],
    view:
      place(-70, 46, kelp(3, 190, leaf, 14), { scale: 0.9 }) +
      place(72, 46, kelp(6, 200, leaf, -16), { scale: 0.9 }) +
      place(-44, 44, dome(3, 40, '#ff8fb0', '#7a2450')) +
      place(50, 44, dome(5, 34, '#ffd060', '#7a4a1c')),
    colour: '#9a5af0',
    hero,
    plays: 'idle',
    size: 0.44,
  },
});
