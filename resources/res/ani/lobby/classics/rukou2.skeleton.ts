/*
 * Sets up the gate with a leaning galleon at the back and an anchor and a bush drawn over it.
 */
import { place } from '#art/draw';
import { bush } from '#art/fish/coral';
import { entrance } from '#art/lobby/entrance';
import { tones } from '#art/sea/ground';
import { anchor, galleon } from '#art/sea/wrecks';
import hero from '../../heroes/smith.skeleton';

/**
 * The second colour is close to the middle tone of the water, which makes the wreck look sunk in
 * it.
 */
const wood = tones('#b07a50', '#2ba2ac', 0.3);

/** The gate of the second room, with the octopus among the wrecks. */
export default entrance({
  animation01: {
    water: ['#9af0dc', '#2fb0a8', '#126a80'],
    view:
      place(14, 20, galleon(wood, '#d8ecd0'), { scale: 0.34, angle: -8 }) +
      place(-66, 44, anchor(96, tones('#7aa0a8', '#14708c', 0.2)), { angle: -10 }) +
      place(72, 44, bush(7, 62, '#ffb050', '#7a3a1c')),
    colour: '#1fae8a',
    hero,
    plays: 'idle',
    size: 0.44,
  },
});
