/*
 * Places three pagodas behind the dragon king, the tall one last so that it overlaps the two at
 * the sides.
 */
import { place } from '#art/draw';
import { entrance } from '#art/lobby/entrance';
import { tones } from '#art/sea/ground';
import { pagoda } from '#art/sea/ruins';
import hero from '../../heroes/dragonking.skeleton';

/**
 * Wall and roof share the blue second colour, which ties the three buildings to the water around
 * them.
 */
const wall = tones('#d8d0ff', '#3a62c8', 0.4, '#101a60');
const roof = tones('#ffb43a', '#3a62c8', 0.2, '#401a40');

/** The gate of the fourth room, the dragon king's palace. */
export default entrance({
  animation01: {
    water: ['#8ab8ff', '#3a62d8', '#1c2c90'],
    view:
      place(-62, 42, pagoda(150, 3, wall, roof, '#ffdf90'), { scale: 0.46 }) +
      place(62, 42, pagoda(150, 3, wall, roof, '#ffdf90'), { scale: 0.46 }) +
      place(0, 36, pagoda(260, 4, wall, roof, '#ffdf90'), { scale: 0.46 }),
    colour: '#e8402a',
    hero,
    plays: 'idle',
    size: 0.44,
  },
});
